import { lazyScreen } from '../lazyScreen';

/** No route shows them: they stand in windows of their own. */
export const PinCodeHealth = lazyScreen(() => import('./PinCodeHealth'));
export const PinCodeFirst = lazyScreen(() => import('./PinCodeFirst'));
export const PinCodeDeleteAccount = lazyScreen(() => import('./PinCodeDeleteAccount'));
