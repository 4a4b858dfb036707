import { settings } from '@/utils/settings';

/** The body with what tells the server which device asks, as far as it is known. */
export const withDevice = (body: object = {}): object => {
  const { fcm_token, device_code } = settings;
  return { ...body, ...(fcm_token && { fcm_token }), ...(device_code && { device_code }) };
};
