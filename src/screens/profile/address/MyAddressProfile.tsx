import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import { AddressSelectWidget } from '@/screens/shared/address/AddressSelectWidget';
import { useAddresses } from '@/screens/shared/address/useAddresses';
import { ScreenTitle } from '@/screens/shared/ScreenTitle';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.GHOST },
  middle: { flex: 1, justifyContent: 'center', paddingBottom: 80 },
});

const MyAddressProfile = () => {
  const { addresses, hasFailed, retry } = useAddresses();
  return (
    <View style={styles.page}>
      <Header.Default isBack title={<ScreenTitle title="address.myAddress" />} />
      {addresses ? (
        <AddressSelectWidget data={addresses} stack="myProfile" />
      ) : (
        <View style={styles.middle}>
          {hasFailed ? <LoadFailed onRetry={retry} /> : <ActivityIndicator color={STYLES.BLUE.CERULEAN} />}
        </View>
      )}
    </View>
  );
};

export default MyAddressProfile;
