import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Header } from '@/components/Header';
import { STYLES } from '@/constants/styles';
import { ScreenTitle } from '../parts';
import { BankPage } from './BankPage';
import { bridges } from './bankBridge';
import { PaymentOptions } from './PaymentOptions';
import { RenderContainerByPaymentMethod } from './RenderContainerByPaymentMethod';
import { usePaymentCheckOut } from './usePaymentCheckOut';

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE } });

const Step = (checkOut: ReturnType<typeof usePaymentCheckOut>) => {
  const { step, chosen, record, pageAddress, hearPage, followPage } = checkOut;
  if (step === 1) return <PaymentOptions {...checkOut} />;
  if (step === 3) {
    return (
      <BankPage address={record?.redirect_url} script={bridges.short} onMessage={hearPage} onAddress={followPage} />
    );
  }
  if (step === 4 || chosen?.key === 'credit_card_embedded') {
    return (
      <BankPage
        key={pageAddress}
        address={pageAddress}
        script={bridges.full}
        onMessage={hearPage}
        onAddress={followPage}
      />
    );
  }
  return (
    <RenderContainerByPaymentMethod
      method={chosen?.key}
      data={record}
      total={checkOut.total}
      account={checkOut.account}
      handelCreatePayment={checkOut.handelCreatePayment}
      followPage={followPage}
    />
  );
};

const PaymentCheckOut = () => {
  const checkOut = usePaymentCheckOut();
  return (
    <View style={styles.ground}>
      <AndroidBackControl action={checkOut.back} />
      <Header.Default isBack onPress={checkOut.back} title={<ScreenTitle title="payment.paymentOption.title" />} />
      <Step {...checkOut} />
    </View>
  );
};

export default PaymentCheckOut;
