import type { DocumentPickerAsset } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import type { LocalFile } from '../files/types';
import { asJpegName, isPhoto } from './photoNames';
import type { PickedPhoto } from './types';

const waiting = new Directory(Paths.document, 'picked');
// This runs as something is picked first after a start, when nobody needs any more what was picked before.
if (waiting.exists) waiting.delete();

/**
 * Lets a file wait until it is sent. Pickers leave it in the cache, which an Android phone with little room clears every
 * minute, also under somebody who still writes.
 */
async function keep(uri: string) {
  const file = new File(uri);
  if (Platform.OS === 'android') {
    waiting.create({ idempotent: true });
    await file.move(waiting);
  }
  return file;
}

/** As a new file, without what the camera has noted in it, such as the place. */
async function convert(uri: string, name?: string, format = SaveFormat.JPEG): Promise<LocalFile> {
  const source = ImageManipulator.manipulate(uri);
  const picture = await source.renderAsync();
  try {
    const file = await keep((await picture.saveAsync({ format, compress: 0.9 })).uri);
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
  if (isPhoto(name)) return convert(uri, asJpegName(name));
  const file = await keep(uri);
  return { uri: file.uri, name, size: size ?? file.size };
}
