import type { DocumentPickerAsset } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import { randomId } from '../crypto';
import { localName } from '../files/localName';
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

/** Android only lends what was picked. */
async function copied(uri: string, name: string) {
  const copy = new File(Paths.cache, localName(`${randomId()}${/\.[^.]*$/.exec(name)?.[0] ?? ''}`));
  await new File(uri).copy(copy);
  return copy.uri;
}

export async function pickedDocument({ uri, size, ...picked }: DocumentPickerAsset): Promise<LocalFile> {
  // Apple's files spell Korean syllables letter by letter, and so would other systems show them.
  const name = picked.name.normalize();
  if (isPhoto(name)) return convert(uri, asJpegName(name));
  const local = Platform.OS === 'android' ? await copied(uri, name) : uri;
  return { uri: local, name, size: size ?? new File(local).size };
}
