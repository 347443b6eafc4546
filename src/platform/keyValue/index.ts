/*
 * Stores strings in AsyncStorage under the caller's own keys; a missing key reads as null.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValue } from './types';

export const keyValue: KeyValue = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
};
