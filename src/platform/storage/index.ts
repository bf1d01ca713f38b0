import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { mayFail } from '../mayFail';
import type { TextStore } from './types';

const orNone = (text: Promise<string | null>) =>
  text.catch((error: unknown) => {
    console.warn(error);
    return null;
  });

export const storage: TextStore = {
  get: (key) => orNone(AsyncStorage.getItem(key)),
  set: (key, text) => mayFail(AsyncStorage.setItem(key, text)),
  remove: (key) => mayFail(AsyncStorage.removeItem(key)),
};

export const secureStorage: TextStore = {
  get: (key) => orNone(SecureStore.getItemAsync(key)),
  set: (key, text) => mayFail(SecureStore.setItemAsync(key, text)),
  remove: (key) => mayFail(SecureStore.deleteItemAsync(key)),
};
