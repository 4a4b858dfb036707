import { View } from 'react-native';
import { lazyView } from '@/utils/lazy';
import type { GraphProps } from './Default';
import { HEIGHT } from './sizes';

export type { GraphProps } from './Default';

export const Graph = {
  Default: lazyView<GraphProps>(async () => (await import('./Default')).Default, <View style={{ height: HEIGHT }} />),
} as const;
