import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { AddressSelectWidget } from '@/screens/shared/address/AddressSelectWidget';
import { userService } from '@/services/userService';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.GHOST },
  middle: { flex: 1, justifyContent: 'center', paddingBottom: 80 },
});

const MyAddressProfile = () => {
  const { data: addresses, hasFailed, reload, refresh } = useLoad(userService.GET_MY_ADDRESS, []);
  useOnReturn(refresh);
  return (
    <View style={styles.page}>
      <Header.Default isBack title="address.myAddress" />
      {addresses ? (
        <AddressSelectWidget data={addresses} stack="myProfile" />
      ) : (
        <View style={styles.middle}>
          {hasFailed ? <LoadFailed onRetry={reload} /> : <ActivityIndicator color={STYLES.BLUE.CERULEAN} />}
        </View>
      )}
    </View>
  );
};

export default MyAddressProfile;
