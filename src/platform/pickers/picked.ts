import type { DocumentPickerAsset } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import type { LocalFile } from '../files/types';
import { asJpegName, isPhoto } from './photoNames';
import type { PickedPhoto } from './types';

/** Without what the camera has noted in it, such as the place. */
async function convert(uri: string, format = SaveFormat.JPEG) {
  const source = ImageManipulator.manipulate(uri);
  const picture = await source.renderAsync();
  try {
    return (await picture.saveAsync({ format, compress: 0.9 })).uri;
  } finally {
    // Unpacked pictures are too large to wait for the garbage collector.
    picture.release();
    source.release();
  }
}

export const pickedPhoto = ({ uri, fileName, width, height, mimeType }: ImagePickerAsset): PickedPhoto => ({
  width,
  height,
  async convert() {
    const isPng = mimeType === 'image/png';
    const file = new File(await convert(uri, isPng ? SaveFormat.PNG : SaveFormat.JPEG));
    // Android's picker names photos by numbers of its own.
    const name = Platform.OS === 'ios' && fileName ? fileName : file.name;
    return { uri: file.uri, name: isPng ? name : asJpegName(name), size: file.size };
  },
});

export async function pickedDocument({ uri, size, ...picked }: DocumentPickerAsset): Promise<LocalFile> {
  // Apple's files spell Korean syllables letter by letter, and so would other systems show them.
  const name = picked.name.normalize();
  if (!isPhoto(name)) return { uri, name, size: size ?? new File(uri).size };
  const file = new File(await convert(uri));
  return { uri: file.uri, name: asJpegName(name), size: file.size };
}
