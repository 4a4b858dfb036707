import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Notice } from '@/components/modals/Notice';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ResultScreen } from '@/screens/shared/forms';
import type { Invoice } from '@/services/types/payment';
import type { Due } from '@/store/dues';
import { textOf } from '@/utils/textOf';
import { displayKey, isPaid, moneyToPay, patientName, renderColor, statusText, visitLabel } from '../invoice';
import type { PaymentParams } from '../params';
import { hasMoney, PAYMENT_TEXTS, type Texts } from './outcome';
import { usePaymentResult } from './usePaymentResult';

const { BLUE, FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;
const ICON = STYLES.DIMENSIONS_WIDTH * 0.28;

const styles = StyleSheet.create({
  content: { gap: 28 },
  buttons: { gap: 12 },
  facts: { gap: 8, padding: 18, borderRadius: 14, backgroundColor: WHITE.WHITE, ...STYLES.SHADOW_ICON },
  fact: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 0 },
  value: { flexShrink: 1, minWidth: 0 },
});

const receiptTexts = ({ is_success, error_code }: PaymentParams['PaymentResults'], isEtax: boolean): Texts => {
  if (is_success === 'true') {
    return isEtax
      ? ['payment.result.eTex.success', 'payment.result.eTex.descSuccess']
      : ['payment.result.address.success', 'payment.result.address.descSuccess'];
  }
  return [
    'payment.result.address.fail',
    error_code === 'REQUEST_BEING_PROCESSED'
      ? 'payment.result.address.REQUEST_BEING_PROCESSED'
      : 'payment.result.address.descFail',
  ];
};

/** Which bill it was, and what the hospital has on record, so that nobody has to take the headline on trust. */
const Facts = ({ bill, invoice, hasStatus }: { bill: Due; invoice?: Invoice; hasStatus: boolean }) => {
  const { language } = useText();
  const { account, total_net_amt } = invoice ?? bill;
  const facts: [name: string, value: string, color?: string][] = [
    ['payment.card.hospital', textOf(account ?? bill.account, 'name', language) || '-'],
    ['payment.paymentOption.total', moneyToPay(total_net_amt)],
  ];
  if (invoice) {
    facts.push(
      ['payment.userInformation.patientName', patientName(invoice, language) || '-'],
      [visitLabel(invoice), invoice.vn_an || '-'],
    );
  }
  // Until the hospital knows the outcome, the status is that of an earlier try.
  if (invoice && hasStatus) {
    facts.push(
      ['payment.titleList.status', statusText(invoice, language) || '-', renderColor(displayKey(invoice))],
      ['payment.titleList.InvoiceNo', invoice.receipt_no || '-'],
    );
  }
  return (
    <View style={styles.facts}>
      {facts.map(([name, value, color = GRAY.DARK_SHADE]) => (
        <View key={name} style={styles.fact}>
          <Typography.Default title={name} size={SIZE.S20} color={GRAY.DIM_GRAY} customStyle={styles.name} />
          <Typography.Default
            title={value}
            size={SIZE.S20}
            fontFamily={FAMILY.BOLD}
            color={color}
            textAlign="right"
            customStyle={styles.value}
          />
        </View>
      ))}
    </View>
  );
};

const PaymentResult = () => {
  const { params, bill, invoice, outcome, isChecking, isEtax, onConfirm, openHistory } = usePaymentResult();
  const { language } = useText();

  if (isChecking) {
    return (
      <ResultScreen footer={<Buttons.OutlineButton title="common.backHome" onPress={onConfirm} />}>
        <AndroidBackControl do_nothing />
        <Notice icon={<ActivityIndicator size="large" color={BLUE.CERULEAN} />} title="app.payment.checking" />
      </ResultScreen>
    );
  }

  const isPayment = !!params.is_payment;
  const isGood = isPayment ? hasMoney(outcome) : params.is_success === 'true';
  let texts: Texts;
  if (!isPayment) texts = receiptTexts(params, isEtax);
  else if (outcome === 'cancelled') {
    texts = [textOf(invoice?.payment_status, 'name', language) || 'payment.fail', 'payment.receipt_cancelled'];
  } else texts = PAYMENT_TEXTS[outcome];
  const isUnknown = isPayment && outcome === 'unknown';
  const Icon = isGood ? Icons.Success : isUnknown ? Icons.Unknown : Icons.Error;

  return (
    <ResultScreen
      footer={
        <View style={styles.buttons}>
          {isUnknown && <Buttons.DefaultButton title="payment.medicalExpenses" onPress={openHistory} />}
          {isUnknown ? (
            <Buttons.OutlineButton title="common.backHome" onPress={onConfirm} />
          ) : (
            <Buttons.DefaultButton title="common.backHome" onPress={onConfirm} />
          )}
        </View>
      }
    >
      <AndroidBackControl action={onConfirm} />
      <View style={styles.content}>
        <Notice
          icon={<Icon width={ICON} height={ICON} />}
          title={texts[0]}
          titleStyle={{ color: isGood || !isPayment ? BLUE.CERULEAN : ORANGE.BITTERSWEET }}
          description={texts[1]}
        />
        {isPayment && !!bill && (
          <Facts bill={bill} invoice={invoice} hasStatus={!isUnknown && (!isGood || isPaid(invoice))} />
        )}
      </View>
    </ResultScreen>
  );
};

export default PaymentResult;
