import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LeaveScreen } from '@/components/Header/BackArrow';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import { usePreOmbrix } from './usePreOmbrix';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE, paddingHorizontal: 20 },
  middle: { flex: 1, justifyContent: 'center' },
});

/** Gets the person a way into the portal, then makes room for it. */
const PreOmbrix = () => {
  const { hasFailed, retry } = usePreOmbrix();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.ground, { paddingTop: top + 8 }]}>
      {hasFailed && (
        <>
          <LeaveScreen width={15} height={15} reach={20} />
          <View style={styles.middle}>
            <LoadFailed onRetry={retry} />
          </View>
        </>
      )}
    </View>
  );
};

export default PreOmbrix;
