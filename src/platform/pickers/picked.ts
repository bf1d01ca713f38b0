import type { DocumentPickerAsset } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import type { LocalFile } from '../files/types';
import { mayFail } from '../mayFail';
import { asJpegName, isPhoto } from './photoNames';
import type { PickedPhoto } from './types';

const waiting = new Directory(Paths.document, 'picked');
async function tidy() {
  if (waiting.exists) waiting.delete();
}
// This runs as something is picked first after a start, when nobody needs any more what was picked before.
void mayFail(tidy());

/** What is larger stays in the cache: it may be refused, and would still take the room of the phone. */
const LARGEST = 50_000_000;

/**
 * Lets a file wait until it is sent. Pickers leave it in the cache, which newer Android phones with little room clear every
 * minute, also under somebody who still writes.
 */
async function keep(uri: string, size = 0) {
  const file = new File(uri);
  if (Platform.OS === 'android' && size <= LARGEST) {
    waiting.create({ idempotent: true });
    await file.move(waiting);
  }
  return file;
}

/** As a new file in place of the picked one, without what the camera has noted in it, such as the place. */
async function convert(picked: File, name?: string, format = SaveFormat.JPEG): Promise<LocalFile> {
  const source = ImageManipulator.manipulate(picked.uri);
  const picture = await source.renderAsync();
  try {
    const file = await keep((await picture.saveAsync({ format, compress: 0.9 })).uri);
    return { uri: file.uri, name: name ?? file.name, size: file.size };
  } finally {
    // Unpacked pictures are too large to wait for the garbage collector.
    picture.release();
    source.release();
    if (picked.exists) picked.delete();
  }
}

export async function pickedPhoto(photo: ImagePickerAsset): Promise<PickedPhoto> {
  const { fileName, width, height, mimeType } = photo;
  const picked = await keep(photo.uri);
  return {
    width,
    height,
    convert() {
      // Android's picker names photos by numbers of its own.
      const name = (Platform.OS === 'ios' && fileName) || undefined;
      return mimeType === 'image/png'
        ? convert(picked, name, SaveFormat.PNG)
        : convert(picked, name && asJpegName(name));
    },
  };
}

export async function pickedDocument({ uri, size, ...picked }: DocumentPickerAsset): Promise<LocalFile> {
  // Apple's files spell Korean syllables letter by letter, and so would other systems show them.
  const name = picked.name.normalize();
  const file = await keep(uri, size);
  return isPhoto(name) ? convert(file, asJpegName(name)) : { uri: file.uri, name, size: size ?? file.size };
}
