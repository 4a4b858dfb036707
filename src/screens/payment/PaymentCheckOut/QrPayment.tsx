import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { CARD_SHADOW } from '@/components/Cards/Default';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { methodOf } from '@/constants/paymentMethods';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Content, Footed } from '@/screens/shared/Content';
import type { HospitalAccount } from '@/services/types/core';
import type { Payment } from '@/services/types/payment';
import { formatDate, readDate } from '@/utils/date';
import { useSavePicture } from '@/hooks/useSavePicture';
import { textOf } from '@/utils/textOf';
import { plainMoney } from '../invoice';

const { FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;
const DARK_BLUE = '#0c3a63';

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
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

const AllBanks = () => (
  <View style={styles.banks}>
    <Icons.PaymentMethod method="kplus" width={WIDTH * 0.1} height={WIDTH * 0.1} />
    <Typography.Default
      title="Accepts all banks | รับเงินได้จากทุกธนาคาร"
      size={SIZE.S18}
      color={GRAY.DARK_SHADE}
      customStyle={styles.bankText}
    />
  </View>
);

interface QrPaymentProps {
  method: string;
  payment: Payment;
  account?: HospitalAccount | null;
}

/** A code that the person scans, or keeps as a picture for the app that pays. */
export const QrPayment = ({ method, payment, account }: QrPaymentProps) => {
  const { t, language } = useText();
  const card = useRef<View>(null);
  const savePicture = useSavePicture();
  const { advice = [], isForAllBanks } = methodOf(method) ?? {};
  const size = WIDTH * (isForAllBanks ? 0.4 : 0.5);
  const { amount, expired_at, id, qr_image_base64 } = payment;
  // The person looks at the phone's clock to see how long that is.
  const within = formatDate(readDate(expired_at), 'DD/MM/YYYY HH:mm:ss', language);
  return (
    <Footed
      footer={<Buttons.DefaultButton title="payment.Save_QR_Code" onPress={() => savePicture(card, `payment-${id}`)} />}
    >
      <Content contentContainerStyle={styles.content}>
        <Typography.Heading rank="card" title="payment.Scan_QR_Code_to_Complete_Your_Payment" textAlign="center" />
        <View ref={card} collapsable={false} style={styles.card}>
          {isForAllBanks && (
            <View style={styles.band}>
              <Icons.PaymentMethod method={method} width={WIDTH * 0.35} height={WIDTH * 0.16} />
            </View>
          )}
          <View style={styles.texts}>
            <Images.Default
              src={qr_image_base64}
              resizeMode="contain"
              width={size}
              height={size}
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
          {isForAllBanks && <AllBanks />}
        </View>
        <View>
          {advice.map((line, index) => (
            <Typography.Default
              key={line}
              title={line}
              size={SIZE.S20}
              color={index ? ORANGE.BITTERSWEET : GRAY.DARK_SHADE}
              textAlign="center"
            />
          ))}
        </View>
      </Content>
    </Footed>
  );
};
