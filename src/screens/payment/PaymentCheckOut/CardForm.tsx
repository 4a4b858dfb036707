import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { STYLES } from '@/constants/styles';
import { Content, Footed } from '@/screens/shared/Content';
import type { Amount } from '@/services/types/payment';
import { type CardTexts, cardRecord, checkCard, isFilled } from './card';
import type { CardRecord } from './paymentBody';
import { TotalRow } from './TotalRow';

const DIGIT = /\d/;
/** The year may be written in full. */
const MASKS = { expiryDate: [DIGIT, DIGIT, '/', DIGIT, DIGIT, DIGIT, DIGIT], cvv: [DIGIT, DIGIT, DIGIT] };

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});

interface CardFormProps {
  total?: Amount | null;
  /** Resolves to whether the payment is under way. */
  handelCreatePayment: (extra: CardRecord) => Promise<boolean>;
}

/** Takes the card. Its data live here and in the one request, nowhere else. */
export const CardForm = ({ total, handelCreatePayment }: CardFormProps) => {
  const [texts, setTexts] = useState<CardTexts>({ number: '', name: '', expiryDate: '', cvv: '' });
  const [isChecked, setChecked] = useState(false);
  const [isSent, setSent] = useState(false);
  const errors = isChecked ? checkCard(texts) : {};

  const field = (name: keyof CardTexts) => ({
    value: texts[name],
    onChangeText: (text: string) => setTexts((before) => ({ ...before, [name]: text })),
    error: errors[name],
  });

  const pay = async () => {
    setChecked(true);
    if (Object.keys(checkCard(texts)).length) return;
    setSent(true);
    const isUnderWay = await handelCreatePayment(cardRecord(texts));
    // A card that was refused can be corrected. One that was taken is sent only once.
    if (!isUnderWay) setSent(false);
  };

  return (
    <Footed
      footer={
        <>
          <TotalRow total={total} />
          {isSent && <ActivityIndicator color={STYLES.BLUE.CERULEAN} />}
          <Buttons.DefaultButton title="payment.payNow" disabled={isSent || !isFilled(texts)} onPress={pay} />
        </>
      }
    >
      <Content gap={20}>
        <Inputs.InputText
          {...field('number')}
          label="payment.creditCardForm.cardNumber"
          placeholder="payment.creditCardForm.placeholder.cardNumber"
          kind="number"
          autoComplete="cc-number"
          maxLength={16}
          autoFocus
        />
        <Inputs.InputText
          {...field('name')}
          label="payment.creditCardForm.cardName"
          placeholder="payment.creditCardForm.placeholder.cardName"
          autoComplete="cc-name"
          autoCapitalize="characters"
          autoCorrect={false}
        />
        <View style={styles.pair}>
          <Inputs.InputText
            {...field('expiryDate')}
            label="payment.creditCardForm.expireDate"
            placeholder="payment.creditCardForm.placeholder.expireDate"
            inputMode="numeric"
            autoComplete="cc-exp"
            maskInput
            mask={MASKS.expiryDate}
            customStyle={styles.half}
          />
          <Inputs.InputText
            {...field('cvv')}
            label="payment.creditCardForm.cvv"
            placeholder="payment.creditCardForm.placeholder.cvv"
            inputMode="numeric"
            autoComplete="cc-csc"
            maxLength={3}
            disableLengthLabel
            maskInput
            mask={MASKS.cvv}
            customStyle={styles.half}
          />
        </View>
      </Content>
    </Footed>
  );
};
