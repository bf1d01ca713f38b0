import { t } from '../../i18n';
import { files } from '../../platform/files';
import { type PickedPhoto, pickers } from '../../platform/pickers';
import { offerSettings } from '../openAddress';
import { RootViewManager } from '../overlays/RootViewManager';
import { tell } from '../overlays/tell';
import { onePicker } from './onePicker';
import type { PickedFile } from './PickedFile';

const PIXEL_LIMIT = 10_000;

const isTooLarge = ({ width, height }: PickedPhoto) => width > PIXEL_LIMIT || height > PIXEL_LIMIT;
const refuse = (message: string) => RootViewManager.showToastAlert({ type: 'error', message });

async function toFile(photo: PickedPhoto): Promise<PickedFile> {
  const { uri, name, size } = await photo.convert();
  return {
    name,
    url: uri,
    path: uri.replace(/^file:\/\//, ''),
    size,
    content_type: `image/${/\.png$/i.test(name) ? 'png' : 'jpeg'}`,
  };
}

/** Whether pictures may be saved on the phone; whoever refuses is shown the way back. To pick some needs no permission. */
async function checkPhotoLibraryPermission() {
  const isGranted = await files.askToSavePhotos().catch(() => true);
  if (!isGranted) void offerSettings('permission_alert_photo_title');
  return isGranted;
}

const tellOfFailure = () => tell('total_alert_serverError', 'error');

/** Nothing when the picker fails, which is said. */
const pick = async <Picked>(open: () => Promise<Picked>): Promise<Picked | undefined> =>
  (await onePicker(open).catch(tellOfFailure)) ?? undefined;

async function openSingleImagePicker(receive: (photo: PickedFile) => void) {
  const photo = await pick(async () => {
    const picked = await pickers.pickPhoto();
    if (!picked || !isTooLarge(picked)) return picked && toFile(picked);
    refuse(t('toast_error_image_big_pixel'));
    return undefined;
  });
  if (photo) receive(photo);
}

/** A photo that can't be read keeps none of the others back. */
const openMultipleImagePicker = () =>
  pick(async () => {
    const photos: PickedFile[] = [];
    for (const picked of await pickers.pickPhotos()) {
      if (isTooLarge(picked)) refuse('가로 혹은 세로가 1만 픽셀보다 큰 이미지는 올릴 수 없어요.');
      else {
        const file = await toFile(picked).catch(tellOfFailure);
        if (file) photos.push(file);
      }
    }
    return photos;
  });

export const ImagePickerHelper = {
  checkPhotoLibraryPermission,
  openSingleImagePicker,
  openMultipleImagePicker,
};
