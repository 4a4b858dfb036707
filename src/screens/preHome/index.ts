import { lazyScreen } from '../shared/lazyScreen';

export const PreHome = lazyScreen(() => import('./PreHome'));
