import { View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Buttons } from '../Buttons';
import { Cards } from '../Cards';
import { Typography } from '../Typography';
import { useReadOut } from '../base/useReadOut';

interface GoneProps {
  text: string;
  /** What may have happened to it. */
  detail?: string;
  /** The way on. */
  button: string;
  onPress: () => unknown;
}

/** Stands where something would be that is no longer there. */
export const Gone = ({ text, detail, button, onPress }: GoneProps) => {
  useReadOut(text, detail);
  return (
    <View style={{ alignItems: 'center', gap: 20 }}>
      <Cards.NotFound textLine1={text} textLine2={detail} />
      <Buttons.OutlineButton title={button} onPress={onPress} ph={24} />
    </View>
  );
};

/** Stands where a list would be that could not be loaded: nobody takes a failure for an empty list. */
export const LoadFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <Gone text="common.error.exception_fetch" button="app.retry" onPress={onRetry} />
);

/** Below what a list shows already, where its next page could not be loaded. */
export const MoreFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={{ alignItems: 'center', gap: 12 }}>
    <Typography.Default title="common.error.exception_fetch" textAlign="center" color={STYLES.GRAY.DIM_GRAY} />
    <Buttons.OutlineButton title="app.retry" onPress={onRetry} ph={24} />
  </View>
);
