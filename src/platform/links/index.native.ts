/*
 * Passes links, addresses and numbers to React Native's Linking. What opens something goes through
 * attempt, so a rejection becomes "unavailable".
 */
import { Linking } from 'react-native';
import type { Links } from './types';

export type { Links } from './types';

const attempt = async (open: () => Promise<unknown>) => {
  try {
    await open();
    return 'done' as const;
  } catch {
    return 'unavailable' as const;
  }
};

export const links: Links = {
  initial: () => Linking.getInitialURL(),
  listen(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: (address) => attempt(() => Linking.openURL(address)),
  // Keeps digits and dialling signs only: "(02) 123-45" becomes "tel:0212345".
  dial: (number) => attempt(() => Linking.openURL(`tel:${number.replace(/[^\d+*#,;]/g, '')}`)),
  openSettings: () => attempt(() => Linking.openSettings()),
};
