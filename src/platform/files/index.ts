import { errorCodes, isErrorWithCode, viewDocument } from '@react-native-documents/viewer';
import { Directory, File, Paths, UploadType } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { PermissionsAndroid, Platform } from 'react-native';

import { mayFail } from '../mayFail';
import { localName } from './localName';
import type { Files } from './types';

const downloads = new Directory(Paths.document, 'downloads');
/** Whoever opens a file after a start needs no more what they had opened before: over a term it would fill the phone. */
let isTidy = false;

export const files: Files = {
  async askForStorage() {
    // To newer versions it would open a screen that nobody sees.
    if (Platform.OS !== 'android' || Number(Platform.Version) > 32) return;
    const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
    // Whoever refuses is asked again when they save a picture, if that phone needs it.
    await mayFail(PermissionsAndroid.requestMultiple([READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE]));
  },

  async upload(uri, address, headers) {
    const { status } = await new File(uri).upload(address, {
      httpMethod: 'PUT',
      uploadType: UploadType.BINARY_CONTENT,
      headers,
      // In the background iOS would wait for a lost connection, for days if need be.
      sessionType: 'foreground',
    });
    return status >= 200 && status <= 299;
  },

  async download(address, folder, name, onProgress) {
    const isFirst = !isTidy;
    isTidy = true;
    if (isFirst && downloads.exists) downloads.delete();
    const place = new Directory(downloads, localName(folder));
    place.create({ idempotent: true, intermediates: true });
    const file = new File(place, localName(name));
    try {
      const { uri } = await File.downloadFileAsync(address, file, {
        idempotent: true,
        onProgress: ({ bytesWritten, totalBytes }) => onProgress?.(bytesWritten, Math.max(totalBytes, 0)),
      });
      return uri;
    } catch (error) {
      // Android leaves what has come, which may have taken the last room of the phone.
      if (file.exists) file.delete();
      throw error;
    }
  },

  async open(uri) {
    const file = new File(uri);
    try {
      // Android refuses other apps a plain path into this app's folder.
      await viewDocument({
        uri: Platform.OS === 'android' ? file.contentUri : uri,
        mimeType: file.type || undefined,
      });
      return true;
    } catch (error) {
      if (isErrorWithCode(error) && error.code === errorCodes.UNABLE_TO_OPEN_FILE_TYPE) return false;
      throw error;
    }
  },

  async askToSavePhotos() {
    // From version 11 on every app may add photos, though the library would still ask.
    if (Platform.OS === 'android' && Number(Platform.Version) >= 30) return true;
    return (await requestPermissionsAsync(true, ['photo'])).granted;
  },

  async savePhoto(address, name) {
    const file = await File.downloadFileAsync(address, new File(Paths.cache, localName(name)), { idempotent: true });
    try {
      await Asset.create(file.uri);
    } finally {
      file.delete();
    }
  },
};
