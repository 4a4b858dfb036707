import type { ConsentRecord } from '@/services/types/core';

/**
 * Values that live as long as the process and that any code reads and writes by name.
 * Nothing is told of a change, and what nobody has written is absent.
 */
export interface Settings {
  env?: 'dev' | 'sit' | 'uat' | 'prod' | 'qar';
  api_url?: string;
  deeplink_url?: string;
  prefix?: string;
  qar_url?: string;
  service_key?: string;
  is_vitaroConfig?: boolean;
  /** Addresses besides `api_url` whose pictures are asked for with the person's token. */
  picture_hosts?: string[];

  api_token?: string;
  fcm_token?: string;
  device_code?: string;
  has_notification_available?: boolean;

  has_bio_verified?: boolean;
  health_consent?: ConsentRecord;
  my_health_verified?: string;
}

export const settings: Settings = {};

/** What belongs to the person who is signed in. */
export const forgetPerson = (): void => {
  for (const name of ['api_token', 'has_bio_verified', 'health_consent', 'my_health_verified'] as const) {
    delete settings[name];
  }
};
