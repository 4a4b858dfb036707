import { View } from 'react-native';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import type { Shown } from './useHealthAssessment';

/** Says why a list shows nothing; while it still loads, nothing is said. */
export const EmptyList = ({ list, onRetry }: { list: Shown<unknown>; onRetry: () => unknown }) => (
  <View style={{ paddingTop: 48 }}>
    {list.hasFailed ? <LoadFailed onRetry={onRetry} /> : !!list.items && <Cards.NotFound />}
  </View>
);
