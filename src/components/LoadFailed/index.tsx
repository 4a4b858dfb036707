import { View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Buttons } from '../Buttons';
import { Cards } from '../Cards';
import { Typography } from '../Typography';

/** Stands where a list would be that could not be loaded: nobody takes a failure for an empty list. */
export const LoadFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={{ alignItems: 'center', gap: 20 }}>
    <Cards.NotFound textLine1="common.error.exception_fetch" />
    <Buttons.OutlineButton title="app.retry" onPress={onRetry} ph={24} />
  </View>
);

/** Below what a list shows already, where its next page could not be loaded. */
export const MoreFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={{ alignItems: 'center', gap: 12 }}>
    <Typography.Default title="common.error.exception_fetch" textAlign="center" color={STYLES.GRAY.DIM_GRAY} />
    <Buttons.OutlineButton title="app.retry" onPress={onRetry} ph={24} />
  </View>
);
