import coerce from 'semver/functions/coerce';
import lt from 'semver/functions/lt';
import parse from 'semver/functions/parse';
import valid from 'semver/functions/valid';
import { device } from '@/platform/device';
import type { AppVersion, ServerConfig } from '@/services/types/core';

/** What the server says of this platform's version. A browser stands for an Android phone. */
export const ownVersion = (config?: ServerConfig): AppVersion | undefined =>
  config?.app_versions?.[device.platform === 'ios' ? 'ios' : 'android'];

/** Whether the installed version may no longer run. */
export const isUpdateNeeded = (config?: ServerConfig): boolean => {
  const named = ownVersion(config)?.build_version;
  // At the start the server has named none yet, and the code that compares versions is not loaded for nothing.
  const lowest = named && valid(named);
  if (!lowest) return false;
  const installed = parse(device.appVersion()) ?? coerce(device.appVersion());
  return !!installed && lt(installed, lowest);
};
