import { loadAsync } from 'expo-font';
import type { Assets } from './types';

export const assets: Assets = {
  loadFonts: loadAsync,
};
