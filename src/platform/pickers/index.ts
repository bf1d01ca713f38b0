import { getDocumentAsync } from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';

import { pickedDocument, pickedPhoto } from './picked';
import type { Pickers } from './types';

export type { PickedPhoto } from './types';

async function photosOf(answer: Promise<ImagePicker.ImagePickerResult>) {
  return Promise.all(((await answer).assets ?? []).map(pickedPhoto));
}

export const pickers: Pickers = {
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
