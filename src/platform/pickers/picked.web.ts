import type { DocumentPickerAsset } from 'expo-document-picker';
import type { ImagePickerAsset } from 'expo-image-picker';

import { localFile } from '../files/localFile';
import type { LocalFile } from '../files/types';
import { asJpegName, isPhoto } from './photoNames';
import type { PickedPhoto } from './types';

/** As a new file, without what the camera has noted in it, such as the place. */
async function convert(file: Blob, name: string, type = 'image/jpeg') {
  const picture = await createImageBitmap(file);
  const canvas = new OffscreenCanvas(picture.width, picture.height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser draws no pictures');
  context.drawImage(picture, 0, 0);
  return localFile(await canvas.convertToBlob({ type, quality: 0.9 }), name);
}

export function pickedPhoto({ file, width, height }: ImagePickerAsset): PickedPhoto {
  if (!file) throw new Error('The picker gave no file');
  const { name, type } = file;
  return {
    width,
    height,
    convert: () => (type === 'image/png' ? convert(file, name, type) : convert(file, asJpegName(name))),
  };
}

export async function pickedDocument({ file, name }: DocumentPickerAsset): Promise<LocalFile> {
  if (!file) throw new Error('The picker gave no file');
  return isPhoto(name) ? convert(file, asJpegName(name)) : localFile(file, name);
}
