import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { AddressSelectWidget } from '@/screens/shared/address/AddressSelectWidget';
import type { Address } from '@/services/types/profile';
import { userService } from '@/services/userService';
import { useReceiptRequest } from './useReceiptRequest';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.GHOST },
  middle: { flex: 1, justifyContent: 'center' },
});

/** Where a paper receipt is sent. */
const PaymentFormAddress = () => {
  const { data: addresses, hasFailed, reload, refresh } = useLoad(userService.GET_MY_ADDRESS, []);
  useOnReturn(refresh);
  /** Null once the person has taken the choice back. */
  const [chosenId, setChosenId] = useState<Address['id'] | null>();
  const requestReceipt = useReceiptRequest();

  // Who has changed an address on the way still means the one that he or she had chosen.
  const kept = addresses?.find(({ id }) => id === chosenId);
  const chosen = chosenId === null ? undefined : (kept ?? addresses?.find(({ is_default }) => is_default));

  return (
    <View style={styles.ground}>
      <Header.Default isBack title="myProfile.addressForm.myAddress" />
      {addresses ? (
        <AddressSelectWidget
          stack="payment"
          data={addresses}
          SelectAddress={chosen}
          handleSelected={({ id }) => setChosenId(id === chosen?.id ? null : id)}
        />
      ) : (
        <View style={styles.middle}>
          {hasFailed ? <LoadFailed onRetry={reload} /> : <ActivityIndicator color={STYLES.BLUE.CERULEAN} />}
        </View>
      )}
      {!!addresses?.length && (
        <BottomBar>
          <Buttons.DefaultButton
            title="myhealth.myImage.sentRequest"
            disabled={!chosen}
            onPress={() => chosen && requestReceipt({ type: 'post', address_id: chosen.id })}
          />
        </BottomBar>
      )}
    </View>
  );
};

export default PaymentFormAddress;
