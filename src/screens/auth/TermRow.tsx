import { StyleSheet, View } from 'react-native';

import { ChoiceMark } from '../../components/core/choice';
import { BodyText3, CImage, TouchableScale } from '../../components/LightDesign';
import { t } from '../../i18n';
import { picture } from '../../pictures';
import { openPage } from '../../services/arrivals/UniversalManager';

interface Props {
  /** The words that open the page stand between two "|". */
  text: string;
  /** Its address. */
  page?: string;
  isChecked: boolean;
  isRequired?: boolean;
  isHeading?: boolean;
  onToggle: () => void;
}

export function TermRow({ text, page = '', isChecked, isRequired, isHeading, onToggle }: Props) {
  const [before, term, after] = text.split('|');
  return (
    <View style={styles.row}>
      <TouchableScale
        onPress={onToggle}
        hitSlop={10}
        accessibilityRole="checkbox"
        // Whoever doesn't see the mark would also agree to what nobody has to.
        accessibilityLabel={[isRequired && t('F010_020_text_required'), text.replaceAll('|', '')]
          .filter(Boolean)
          .join(' ')}
        aria-checked={isChecked}
      >
        <ChoiceMark kind="checkbox" isOn={isChecked} />
      </TouchableScale>
      <BodyText3 color="primary" bold={isHeading ? 'semi-bold' : undefined} fillWidth>
        {[
          { value: before },
          { value: term, bold: 'semi-bold', textDecorationLine: 'underline', onPress: () => openPage(page) },
          { value: after },
        ]}
      </BodyText3>
      {isRequired && <CImage src={picture('IC_BULLET_MANDATORY_SMALL')} size="small" />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
});
