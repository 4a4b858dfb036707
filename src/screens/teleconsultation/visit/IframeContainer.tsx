import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LeaveScreen } from '@/components/Header/BackArrow';
import { STYLES } from '@/constants/styles';
import { TelePage } from './TelePage';
import { useIframeContainer } from './useIframeContainer';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  waiting: { flex: 1, paddingHorizontal: 20 },
  spinner: { flex: 1 },
});

/** The platform's own page of one visit. */
const IframeContainer = () => {
  const { address, load } = useIframeContainer();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      {address === undefined ? (
        <View style={[styles.waiting, { paddingTop: top + 8 }]}>
          <LeaveScreen width={15} height={15} reach={20} />
          <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} style={styles.spinner} />
        </View>
      ) : (
        <TelePage address={address} recording="asked" onRetry={load} failureTop={top} />
      )}
    </View>
  );
};

export default IframeContainer;
