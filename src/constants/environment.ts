import type { Settings } from '@/utils/settings';
import addresses from './addresses.json';

export type EnvironmentRecord = Required<
  Pick<Settings, 'env' | 'api_url' | 'deeplink_url' | 'prefix' | 'qar_url' | 'service_key' | 'is_vitaroConfig'>
>;

/**
 * A build made to run against the sandbox talks to nothing else, whatever its variant. "/" stands for
 * the address that the page came from.
 */
export const sandbox = (): string | undefined => {
  const address = process.env.EXPO_PUBLIC_SANDBOX;
  return address === '/' ? globalThis.location.origin : address;
};

const address = (real: string, path: string): string => {
  const base = sandbox();
  return base ? base + path : real;
};

type Stage = keyof typeof addresses.health;

const record = (env: EnvironmentRecord['env'], health: Stage, signIn: Stage, own = true): EnvironmentRecord => ({
  env,
  api_url: address(addresses.health[health], '/health'),
  deeplink_url: `https://${addresses.appLinks}`,
  prefix: `applinks:${addresses.appLinks}`,
  qar_url: address(addresses.signIn[signIn], '/signin'),
  service_key: 'vitaro',
  is_vitaroConfig: own,
});

const STEM = 'com.vitaro.app';

/** The settings of each build variant, by the application id under which it is installed. */
export const appConfig: Record<string, EnvironmentRecord> = {
  [`${STEM}.dev`]: record('dev', 'dev', 'dev'),
  [`${STEM}.sit`]: record('sit', 'sit', 'sit'),
  [`${STEM}.uat.a`]: record('uat', 'uat', 'uat'),
  [`${STEM}.uat.b`]: record('uat', 'uat', 'uat'),
  [`${STEM}.uat.c`]: record('uat', 'uat', 'uat'),
  [STEM]: record('prod', 'prod', 'prod'),
  // The telemedicine brand shares the hospitals' records but has its own sign-in, still at its first address.
  [`${STEM}.qar`]: record('qar', 'prod', 'dev', false),
};

export const environmentOf = (applicationId: string): EnvironmentRecord =>
  appConfig[applicationId] ?? appConfig[`${STEM}.dev`];

/** The teleconsultation platform has one address for every variant. */
export const ombrixUrl = (): string => address(addresses.teleconsultation, '/nuvex');
