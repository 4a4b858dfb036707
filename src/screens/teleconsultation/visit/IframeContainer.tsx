import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { TelePage } from './TelePage';
import { useIframeContainer } from './useIframeContainer';

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE } });

/** The platform's own page of one visit. */
const IframeContainer = () => {
  const { address, load } = useIframeContainer();
  return (
    <View style={styles.ground}>
      {address !== undefined && <TelePage address={address} recording="asked" onRetry={load} />}
    </View>
  );
};

export default IframeContainer;
