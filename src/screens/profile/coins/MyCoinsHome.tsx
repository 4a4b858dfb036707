import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { WebPage } from '@/platform/webPage';
import { Page } from '@/screens/shared/Page';
import { useMyCoinsHome } from './useMyCoinsHome';

const { FAMILY, SIZE } = STYLES;

const styles = StyleSheet.create({ page: { flex: 1 } });

const WAITING = (
  <Typography.Default title="Waiting a moment..." size={SIZE.S22} fontFamily={FAMILY.BOLD} textAlign="center" />
);
const NONE = (
  <Typography.Default title="myDozEdave.noDataUri" size={SIZE.S22} fontFamily={FAMILY.MEDIUM} textAlign="center" />
);

/** The patient's fit points, on the page of the service that keeps them. */
const MyCoinsHome = () => {
  const { isWaiting, hasFailed, address, retry, lose } = useMyCoinsHome();
  const { top } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext);
  if (isWaiting || !address) {
    return (
      <Page
        header={null}
        of={{ hasFailed: hasFailed && !isWaiting, reload: retry }}
        instead={isWaiting ? WAITING : NONE}
      />
    );
  }
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: tabBar }]}>
      <WebPage isConfined address={address} onFailure={lose} style={styles.page} />
    </View>
  );
};

export default MyCoinsHome;
