import { StyleSheet, View } from 'react-native';

import { Dialog, dialogButton, icon, CImage, NewTouchableScale, ProfileImage } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { ImagePickerHelper } from '../../../services/files/ImagePickerHelper';
import type { PickedFile } from '../../../services/files/PickedFile';
import { RootViewManager } from '../../../services/overlays/RootViewManager';

/** A photo of the user's own, or the number of one of the pictures that the service offers. */
export type NewPicture = PickedFile | number;

const PICTURES = 32;
const drawLots = () => 1 + Math.floor(Math.random() * PICTURES);

/** The dialog has gone by then: two system sheets would be in each other's way. */
const PICKER_MS = 400;

function offerPictures(choose: (picture: NewPicture) => void) {
  const pick = () => void ImagePickerHelper.openSingleImagePicker((photo) => photo.path && choose(photo));
  RootViewManager.showRootView(
    <Dialog
      title={t('dialog_title_edit_profile_img')}
      content={t('dialog_content_edit_profile_img')}
      buttons={[
        dialogButton('A', 'dialog_button_1_edit_profile_img', () => setTimeout(pick, PICKER_MS)),
        dialogButton('B', 'dialog_button_2_edit_profile_img', () => choose(drawLots())),
      ]}
    />,
  );
}

interface Props {
  chosen: NewPicture | undefined;
  /** What shows as long as nothing else is chosen. */
  pictureUrl: string;
  onChoose: (picture: NewPicture) => void;
}

export const ProfilePicture = ({ chosen, pictureUrl, onChoose }: Props) => (
  <View style={styles.place}>
    <NewTouchableScale
      onPress={() => offerPictures(onChoose)}
      accessibilityLabel={t('dialog_title_edit_profile_img')}
      containerStyle={styles.button}
    >
      <ProfileImage profilePath={typeof chosen === 'object' ? chosen.url : String(chosen ?? pictureUrl)} radius={40} />
      <View style={styles.camera}>
        <CImage src={icon('camera', { color: '#ffffff', solid: true })} size={{ width: 12, height: 12 }} />
      </View>
    </NewTouchableScale>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: 8 },
  button: { borderRadius: 40 },
  camera: {
    position: 'absolute',
    right: -4,
    bottom: 0,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'white',
    backgroundColor: 'black',
  },
});
