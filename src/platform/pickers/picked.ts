import type { DocumentPickerAsset } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';

import type { LocalFile } from '../files/types';
import type { PickedPhoto } from './types';

async function converted(uri: string) {
  const picture = await ImageManipulator.manipulate(uri).renderAsync();
  return picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 });
}

export async function pickedPhoto(asset: ImagePickerAsset): Promise<PickedPhoto> {
  const { uri, width, height } = asset.mimeType === 'image/jpeg' ? asset : await converted(asset.uri);
  // Android's picker names photos by numbers of its own.
  const name = Platform.OS === 'android' ? uri.split('/').at(-1) : asset.fileName?.replace(/\.\w+$/, '.jpg');
  return { uri, name, type: 'image/jpeg', size: new File(uri).size, width, height };
}

export const pickedDocument = ({ uri, name, size }: DocumentPickerAsset): LocalFile => ({
  uri,
  name,
  size: size ?? new File(uri).size,
});
