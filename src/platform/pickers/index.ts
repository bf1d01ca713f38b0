import { getDocumentAsync } from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';

import { device } from '../device';
import { mayFail } from '../mayFail';
import { pickedDocument, pickedPhoto } from './picked';
import type { Pickers } from './types';

export type { PickedPhoto } from './types';

/** Android's own photo picker needs no permission; there the app asks for the camera. */
const isAndroid = device.os === 'android';

async function photosOf(answer: Promise<ImagePicker.ImagePickerResult>) {
  return ((await answer).assets ?? []).map(pickedPhoto);
}

export const pickers: Pickers = {
  async photoPermission() {
    const answer = await (isAndroid
      ? ImagePicker.getCameraPermissionsAsync()
      : ImagePicker.getMediaLibraryPermissionsAsync());
    if (answer.granted) return 'granted';
    return answer.canAskAgain ? 'denied' : 'blocked';
  },
  requestPhotoPermission: () =>
    mayFail(
      isAndroid ? ImagePicker.requestCameraPermissionsAsync() : ImagePicker.requestMediaLibraryPermissionsAsync(),
    ),
  pickPhoto: async () => (await photosOf(ImagePicker.launchImageLibraryAsync({ mediaTypes: 'images' })))[0],
  pickPhotos: () =>
    photosOf(
      ImagePicker.launchImageLibraryAsync({
        mediaTypes: 'images',
        allowsMultipleSelection: true,
        orderedSelection: true,
      }),
    ),
  async pickDocument() {
    // It comes as a copy. Android makes that in the thread that draws, but `File.copy` would leave one from the cloud empty.
    const answer = await getDocumentAsync({ base64: false });
    const [picked] = answer.assets ?? [];
    return picked && pickedDocument(picked);
  },
};
