import type { DocumentPickerAsset } from 'expo-document-picker';
import type { ImagePickerAsset } from 'expo-image-picker';

import { localFile } from '../files/localFile';
import type { LocalFile } from '../files/types';
import type { PickedPhoto } from './types';

async function converted(file: Blob): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const canvas = new OffscreenCanvas(picture.width, picture.height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser draws no pictures');
  // JPEG knows no transparency; without this it turns black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, picture.width, picture.height);
  context.drawImage(picture, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
}

export async function pickedPhoto({ file, width, height }: ImagePickerAsset): Promise<PickedPhoto> {
  if (!file) throw new Error('The picker gave no file');
  const photo = file.type === 'image/jpeg' ? file : await converted(file);
  const name = file.name.replace(/\.\w+$/, '.jpg');
  return { ...localFile(photo, name), type: 'image/jpeg', width, height };
}

export function pickedDocument({ file, name }: DocumentPickerAsset): LocalFile {
  if (!file) throw new Error('The picker gave no file');
  return localFile(file, name);
}
