import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { WebPage } from '@/platform/webPage';
import { useMyCoinsHome } from './useMyCoinsHome';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  middle: { flex: 1, justifyContent: 'center', paddingHorizontal: 24 },
  page: { flex: 1 },
});

/** The patient's fit points, on the page of the service that keeps them. */
const MyCoinsHome = () => {
  const { isWaiting, hasFailed, address, retry, lose } = useMyCoinsHome();
  const { top } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;

  const content = () => {
    if (isWaiting) {
      return (
        <Typography.Default
          title="Waiting a moment..."
          size={STYLES.SIZE.S22}
          fontFamily={STYLES.FAMILY.BOLD}
          textAlign="center"
        />
      );
    }
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    return (
      <Typography.Default
        title="myDozEdave.noDataUri"
        size={STYLES.SIZE.S22}
        fontFamily={STYLES.FAMILY.MEDIUM}
        textAlign="center"
      />
    );
  };

  return (
    <View style={[styles.ground, { paddingTop: top, paddingBottom: tabBar }]}>
      {address && !isWaiting ? (
        <WebPage isConfined address={address} onFailure={lose} style={styles.page} />
      ) : (
        <View style={styles.middle}>{content()}</View>
      )}
    </View>
  );
};

export default MyCoinsHome;
