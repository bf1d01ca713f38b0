import { t } from '../i18n';
import { links } from '../platform/links';
import { type PickedPhoto, pickers } from '../platform/pickers';
import type { PickedFile } from './files/PickedFile';
import { RootViewManager } from './overlays/RootViewManager';

const PIXEL_LIMIT = 10_000;

const isTooLarge = ({ width, height }: PickedPhoto) => width > PIXEL_LIMIT || height > PIXEL_LIMIT;
const refuse = (message: string) => RootViewManager.showToastAlert({ type: 'error', message });

const toFile = ({ uri, name, size, type }: PickedPhoto): PickedFile => ({
  name: name ?? '',
  url: uri,
  path: uri.replace(/^file:\/\//, ''),
  size,
  content_type: type,
});

/** Whether photos may be taken. Where it can still be changed, the user is asked and then picks again. */
async function checkPhotoLibraryPermission() {
  const permission = await pickers.photoPermission().catch(() => 'granted');
  if (permission === 'denied') pickers.requestPhotoPermission().catch(() => {});
  if (permission === 'blocked')
    RootViewManager.showBasicAlert({
      isConfirmAlert: true,
      alertMessage: t('permission_alert_photo_title'),
      confirmText: t('Word_Settings'),
      pressConfirm: () => void links.openSettings().catch(() => {}),
    });
  return permission === 'granted';
}

async function openCameraImagePicker(receive: (photo: PickedFile) => void) {
  if (!(await checkPhotoLibraryPermission())) return;
  const photo = await pickers.takePhoto().catch(() => undefined);
  if (photo) receive(toFile(photo));
}

async function openSingleImagePicker(receive: (photo: PickedFile) => void) {
  if (!(await checkPhotoLibraryPermission())) return;
  const photo = await pickers.pickPhoto().catch(() => undefined);
  if (!photo) return;
  if (isTooLarge(photo)) refuse(t('toast_error_image_big_pixel'));
  else receive(toFile(photo));
}

/** Nothing when photos may not be taken or the picker fails. */
async function openMultipleImagePicker(): Promise<PickedFile[] | undefined> {
  if (!(await checkPhotoLibraryPermission())) return undefined;
  const picked = await pickers.pickPhotos().catch(() => undefined);
  const photos = picked?.filter(({ name }) => name);
  photos?.filter(isTooLarge).forEach(() => refuse('가로 혹은 세로가 1만 픽셀보다 큰 이미지는 올릴 수 없어요.'));
  return photos?.filter((photo) => !isTooLarge(photo)).map(toFile);
}

export const ImagePickerHelper = {
  checkPhotoLibraryPermission,
  openCameraImagePicker,
  openSingleImagePicker,
  openMultipleImagePicker,
};
