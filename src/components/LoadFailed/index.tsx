import { View } from 'react-native';
import { Buttons } from '../Buttons';
import { Cards } from '../Cards';

/** Stands where a list would be that could not be loaded: nobody takes a failure for an empty list. */
export const LoadFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={{ alignItems: 'center', gap: 20 }}>
    <Cards.NotFound textLine1="common.error.exception_fetch" />
    <Buttons.OutlineButton title="app.retry" onPress={onRetry} ph={24} />
  </View>
);
