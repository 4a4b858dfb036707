import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Header } from '@/components/Header';
import { STYLES } from '@/constants/styles';
import { BankPage } from './BankPage';
import { bridges } from './bankBridge';
import { PaymentOptions } from './PaymentOptions';
import { RenderContainerByPaymentMethod } from './RenderContainerByPaymentMethod';
import { usePaymentCheckOut } from './usePaymentCheckOut';

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE } });

const Step = (checkOut: ReturnType<typeof usePaymentCheckOut>) => {
  const { step, way, page, handelState } = checkOut;
  if (step === 'choosing') return <PaymentOptions {...checkOut} />;
  if (page && way === 'card form') {
    // Its issuer's page: how it ends, the payment itself tells.
    return <BankPage key={page} address={page} script={bridges.short} onMessage={checkOut.hearPage} />;
  }
  if (page && way === 'card page') {
    return (
      <BankPage key={page} address={page} script={bridges.full} onMessage={checkOut.hearPage} onEnd={handelState} />
    );
  }
  return (
    <RenderContainerByPaymentMethod
      method={checkOut.chosen?.key}
      data={checkOut.payment}
      total={checkOut.total}
      account={checkOut.account}
      handelCreatePayment={checkOut.handelCreatePayment}
      handelState={handelState}
    />
  );
};

const PaymentCheckOut = () => {
  const checkOut = usePaymentCheckOut();
  return (
    <View style={styles.ground}>
      <AndroidBackControl action={checkOut.back} />
      <Header.Default isBack onPress={checkOut.back} title="payment.paymentOption.title" />
      <Step {...checkOut} />
    </View>
  );
};

export default PaymentCheckOut;
