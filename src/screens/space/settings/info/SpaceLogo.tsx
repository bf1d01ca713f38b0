import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { FetchImage, Icon, NeutralColor } from '../../../../components/QuorvelDesign';
import { logoOrDefault } from '../../../../components/shared/spaces/logoOrDefault';
import { t } from '../../../../i18n';
import { ImagePickerHelper } from '../../../../services/files/ImagePickerHelper';
import type { PickedFile } from '../../../../services/files/PickedFile';

interface Props {
  source: string;
  /** Missing for those who may only look. */
  onPicked?: (photo: PickedFile) => void;
}

export const SpaceLogo = ({ source, onPicked }: Props) => (
  <TouchableOpacity
    disabled={!onPicked}
    onPress={() => void (onPicked && ImagePickerHelper.openSingleImagePicker(onPicked))}
    accessibilityRole={onPicked ? 'button' : 'image'}
    accessibilityLabel={t('name_space_logo')}
    style={styles.place}
  >
    <FetchImage source={logoOrDefault(source)} style={styles.logo} />
    {onPicked && (
      <View style={styles.badge}>
        <Icon name="camera" size={18} color="neutral-100" solid />
      </View>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginVertical: 8 },
  logo: { width: 80, height: 80, borderRadius: 40, backgroundColor: NeutralColor['neutral-90'] },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 14,
    borderColor: NeutralColor['neutral-100'],
    backgroundColor: NeutralColor['neutral-0'],
  },
});
