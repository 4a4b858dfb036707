import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { methodOf } from '@/constants/paymentMethods';
import { Middle } from '@/screens/shared/Content';
import type { HospitalAccount } from '@/services/types/core';
import type { Amount, Payment, PaymentMethod } from '@/services/types/payment';
import { BankPage } from './BankPage';
import { CardForm } from './CardForm';
import type { CardRecord } from './paymentBody';
import { QrPayment } from './QrPayment';

interface RenderContainerProps {
  method?: PaymentMethod;
  /** The payment, once there is one. */
  data?: Payment;
  total?: Amount | null;
  account?: HospitalAccount | null;
  handelCreatePayment: (extra?: CardRecord) => Promise<boolean>;
  /** Told when the wallet's page has ended the payment. */
  handelState: () => void;
}

/** Where the person pays, by the way that he or she has chosen. */
export const RenderContainerByPaymentMethod = (props: RenderContainerProps) => {
  const { method, data, total, account, handelCreatePayment, handelState } = props;
  const way = methodOf(method)?.way;
  if (way === 'card form') return <CardForm total={total} handelCreatePayment={handelCreatePayment} />;
  if (way === 'page') return <BankPage address={data?.redirect_url} onEnd={handelState} />;
  if (method && way === 'code' && data?.qr_image_base64) {
    return <QrPayment method={method} payment={data} account={account} />;
  }
  return (
    <Middle style={{ alignItems: 'center' }}>
      {way === 'code' ? <LoadFailed onRetry={() => handelCreatePayment()} /> : <Typography.Default title={method} />}
    </Middle>
  );
};
