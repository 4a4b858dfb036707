import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Page } from '@/screens/shared/Page';
import { BankPage } from './BankPage';
import { bridges } from './bankBridge';
import { PaymentOptions } from './PaymentOptions';
import { RenderContainerByPaymentMethod } from './RenderContainerByPaymentMethod';
import { usePaymentCheckOut } from './usePaymentCheckOut';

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
    <Page isList onPress={checkOut.back} title="payment.paymentOption.title">
      <AndroidBackControl action={checkOut.back} />
      <Step {...checkOut} />
    </Page>
  );
};

export default PaymentCheckOut;
