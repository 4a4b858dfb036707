import type { ImageSource } from 'expo-image';
import { Platform } from 'react-native';
import { settings } from '@/utils/settings';

const originOf = (address = ''): string | undefined => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** The person's token goes to the hospitals' own servers only, whatever address a record holds. */
const isOurs = (address: string): boolean => {
  const { api_url, picture_hosts = [] } = settings;
  const origin = originOf(address);
  return !!origin && [api_url, ...picture_hosts].some((own) => originOf(own) === origin);
};

/** The token with which this picture is asked for, if any. */
export const tokenFor = (address: unknown): string | undefined =>
  typeof address === 'string' && isOurs(address) ? settings.api_token || undefined : undefined;

/** A browser names itself and lets no page change that. */
const name = Platform.OS === 'web' ? undefined : { 'User-Agent': 'VitaroApp' };

export const webSource = (uri: string, isUseHeader: boolean | undefined, token: string | undefined): ImageSource => {
  if (!isUseHeader || !(name || token)) return { uri };
  return { uri, headers: { ...(token && { Authorization: `Bearer ${token}` }), ...name } };
};
