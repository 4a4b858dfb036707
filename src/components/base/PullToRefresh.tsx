import { RefreshControl, type RefreshControlProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STYLES } from '@/constants/styles';

/** For the `refreshControl` of a list: a pull at its top asks for the newest state. */
export const PullToRefresh = (props: RefreshControlProps) => {
  const { top } = useSafeAreaInsets();
  const color = STYLES.BLUE.CERULEAN;
  return <RefreshControl {...props} tintColor={color} colors={[color]} progressViewOffset={top} />;
};
