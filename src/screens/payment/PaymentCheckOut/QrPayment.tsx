import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { CARD_SHADOW } from '@/components/Cards/Default';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { HospitalAccount } from '@/services/types/core';
import type { Payment } from '@/services/types/payment';
import { formatDate } from '@/utils/date';
import { useSavePicture } from '@/hooks/useSavePicture';
import { textOf } from '@/utils/textOf';
import { plainMoney } from '../invoice';
import { Heading } from '../parts';
import { Foot } from './TotalRow';

const { FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;
const DARK_BLUE = '#0c3a63';

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: 20, gap: 16 },
  card: {
    width: '100%',
    alignItems: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: WHITE.WHITE,
    boxShadow: CARD_SHADOW,
  },
  band: { alignSelf: 'stretch', alignItems: 'center', padding: 12, backgroundColor: DARK_BLUE },
  texts: { alignItems: 'center', gap: 6, padding: 20 },
  banks: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    alignSelf: 'stretch',
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: GRAY.GAINSBORO_PASTEL,
  },
  bankText: { flexShrink: 1 },
});

interface QrPaymentProps {
  payment: Payment;
  account?: HospitalAccount | null;
  /** How much of the screen's width the code takes. */
  share: number;
  head?: ReactNode;
  foot?: ReactNode;
  /** What to do with the code. */
  children: ReactNode;
}

const QrPayment = ({ payment, account, share, head, foot, children }: QrPaymentProps) => {
  const { t, language } = useText();
  const card = useRef<View>(null);
  const savePicture = useSavePicture();
  const { amount, expired_at, id, qr_image_base64 } = payment;
  const within = formatDate(expired_at, `DD/MM/${language === 'th' ? 'BBBB' : 'YYYY'} HH:mm:ss`, language);
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Heading title="payment.Scan_QR_Code_to_Complete_Your_Payment" />
        <View ref={card} collapsable={false} style={styles.card}>
          {head}
          <View style={styles.texts}>
            <Images.Default
              src={qr_image_base64}
              resizeMode="contain"
              width={WIDTH * share}
              height={WIDTH * share}
              accessibilityLabel="QR code"
            />
            <Typography.Default
              title={textOf(account, 'name', language)}
              size={SIZE.S21}
              color={GRAY.DARK_SHADE}
              textAlign="center"
            />
            <Typography.Default
              title={t('payment.count', { amount: amount ? plainMoney(amount) : '-' })}
              size={SIZE.S28}
              fontFamily={FAMILY.BOLD}
              color={GRAY.DARK_SHADE}
              textAlign="center"
            />
            <Typography.Default
              title={t('payment.Payment_within', { time: within })}
              size={SIZE.S20}
              color={ORANGE.BITTERSWEET}
              textAlign="center"
            />
          </View>
          {foot}
        </View>
        {children}
      </ScrollView>
      <Foot>
        <Buttons.DefaultButton title="payment.Save_QR_Code" onPress={() => savePicture(card, `payment-${id}`)} />
      </Foot>
    </>
  );
};

const Advice = ({ title, color = GRAY.DARK_SHADE }: { title: string; color?: string }) => (
  <Typography.Default title={title} size={SIZE.S20} color={color} textAlign="center" />
);

type CodeProps = Pick<QrPaymentProps, 'payment' | 'account'>;

export const ThaiQr = (props: CodeProps) => (
  <QrPayment
    {...props}
    share={0.4}
    head={
      <View style={styles.band}>
        <Icons.PaymentMethod method="thai_qr" width={WIDTH * 0.35} height={WIDTH * 0.16} />
      </View>
    }
    foot={
      <View style={styles.banks}>
        <Icons.PaymentMethod method="kplus" width={WIDTH * 0.1} height={WIDTH * 0.1} />
        <Typography.Default
          title="Accepts all banks | รับเงินได้จากทุกธนาคาร"
          size={SIZE.S18}
          color={GRAY.DARK_SHADE}
          customStyle={styles.bankText}
        />
      </View>
    }
  >
    <View>
      <Advice title="payment.Please_save_this_QR_Code_to_pay_on_your_banking_app_and_come_back_to_check_the_payment_status_again" />
      <Advice title="payment.qrCodeWarningMessage" color={ORANGE.BITTERSWEET} />
    </View>
  </QrPayment>
);

export const WeChatQr = (props: CodeProps) => (
  <QrPayment {...props} share={0.5}>
    <Advice title="payment.Please_save_this_QR_Code_to_complete_the_payment_with_your_mobile_banking_app_and_check_the_payment_status_later" />
  </QrPayment>
);
