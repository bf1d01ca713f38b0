import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { TextInputD } from '../../../../components/LightDesign';
import { CImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { useFoot } from '../../../../services/overlays/foot';

interface Props {
  page: number;
  pages: number;
  onPage: (page: number) => void;
}

export const PageBar = ({ page, pages, onPage }: Props) => (
  <View onLayout={useFoot()} style={styles.bar}>
    <Arrow name="name_previous" isThere={page > 1} onPress={() => onPage(page - 1)} />
    <TextInputD
      pickerData={Array.from({ length: pages }, (_, index) => String(index + 1))}
      defaultItem={page}
      accessibilityLabel={t('name_page')}
      onPressDone={(item) => onPage(Number(item))}
    >
      <View style={styles.box}>
        <Text style={textStyles.r_16}>{page}</Text>
      </View>
    </TextInputD>
    <Text style={textStyles.r_16}>{`/  ${pages}`}</Text>
    <Arrow name="name_next" isThere={page < pages} onPress={() => onPage(page + 1)} />
  </View>
);

interface ArrowProps {
  name: 'name_previous' | 'name_next';
  isThere: boolean;
  onPress: () => void;
}

const Arrow = ({ name, isThere, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t(name)}
    disabled={!isThere}
    hitSlop={10}
    onPress={onPress}
    style={!isThere && styles.off}
  >
    <CImage src={picture(name === 'name_next' ? 'ic_caret_right' : 'ic_caret_left')} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 12 },
  box: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colorStyles.gray_C7C7C7,
    backgroundColor: colorStyles.white,
  },
  off: { opacity: 0.2 },
});
