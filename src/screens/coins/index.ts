import { lazyScreen } from '../lazyScreen';

export const MyCoinsHome = lazyScreen(() => import('../profile/coins/MyCoinsHome'));
