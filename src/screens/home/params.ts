import type { ServerConfig } from '@/services/types/core';

/** What each screen of the home area takes. */
export interface HomeParams {
  HomeStack: undefined;
  ForceUpdate: { config?: ServerConfig };
}
