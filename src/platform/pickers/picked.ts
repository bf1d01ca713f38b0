import type { DocumentPickerAsset } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import type { LocalFile } from '../files/types';
import { asJpegName, isPhoto } from './photoNames';
import type { PickedPhoto } from './types';

/** As a new file, without what the camera has noted in it, such as the place. */
async function convert(uri: string, name?: string, format = SaveFormat.JPEG): Promise<LocalFile> {
  const source = ImageManipulator.manipulate(uri);
  const picture = await source.renderAsync();
  try {
    const file = new File((await picture.saveAsync({ format, compress: 0.9 })).uri);
    return { uri: file.uri, name: name ?? file.name, size: file.size };
  } finally {
    // Unpacked pictures are too large to wait for the garbage collector.
    picture.release();
    source.release();
  }
}

export const pickedPhoto = ({ uri, fileName, width, height, mimeType }: ImagePickerAsset): PickedPhoto => ({
  width,
  height,
  convert() {
    // Android's picker names photos by numbers of its own.
    const name = (Platform.OS === 'ios' && fileName) || undefined;
    return mimeType === 'image/png' ? convert(uri, name, SaveFormat.PNG) : convert(uri, name && asJpegName(name));
  },
});

export async function pickedDocument({ uri, size, ...picked }: DocumentPickerAsset): Promise<LocalFile> {
  // Apple's files spell Korean syllables letter by letter, and so would other systems show them.
  const name = picked.name.normalize();
  return isPhoto(name) ? convert(uri, asJpegName(name)) : { uri, name, size: size ?? new File(uri).size };
}
