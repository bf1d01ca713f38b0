import { Pressable, StyleSheet } from 'react-native';

import { CImage, SubtitleText2 } from '../../../components/LightDesign';
import { picture } from '../../../pictures';

interface Props {
  text: string;
  isChecked: boolean;
  onToggle: () => void;
}

export const CheckRow = ({ text, isChecked, onToggle }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isChecked}
    accessibilityLabel={text}
    onPress={onToggle}
    style={styles.row}
  >
    <CImage src={picture(isChecked ? 'IC_SELECTORS_CHECKER_ACTIVE' : 'IC_SELECTORS_CHECKER_INACTIVE')} />
    <SubtitleText2 color="primary" shrinkWidth>
      {text}
    </SubtitleText2>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
});
