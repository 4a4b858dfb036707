import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { Icons } from '@/components/icons';
import { Inputs } from '@/components/Inputs';
import { ROUTER_PATH } from '@/constants/routerPath';
import { FormScreen } from '@/screens/shared/forms';
import { useAppSelector } from '@/store';
import { paymentState } from '@/store/payment';
import { useAppNavigation } from '@/utils/navigation';
import { choiceLook } from '../ChoiceRow';
import { useReceiptRequest } from './useReceiptRequest';

const styles = StyleSheet.create({
  content: { gap: 16 },
  mark: { marginRight: 10 },
  card: { minHeight: 80 },
});

/** The blank belongs to the key. */
const MENU = [
  { label: 'payment.menuRequest.pickup', key: 'pick_up ', value: 'self' },
  { label: 'payment.menuRequest.delivery', key: 'delivery', value: 'post' },
] as const;

/** How a paper receipt reaches the person. */
const PaymentRequestByAddress = () => {
  const [chosen, setChosen] = useState<(typeof MENU)[number]['key']>('pick_up ');
  const { step_1 } = useAppSelector(paymentState);
  const navigation = useAppNavigation();
  const requestReceipt = useReceiptRequest();
  const isCopy = step_1 && step_1.has_printed === true;

  const send = () => {
    if (chosen === 'delivery') navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.ADDRESS);
    else void requestReceipt({ type: 'self' });
  };

  return (
    <FormScreen
      title={isCopy ? 'payment.menuRequest.header2' : 'payment.menuRequest.header'}
      footer={<Buttons.DefaultButton title="payment.menuRequest.send" onPress={send} />}
    >
      <View style={styles.content}>
        <Typography.Heading rank="card" title="payment.menuRequest.title" />
        {MENU.map(({ key, label }) => (
          <Inputs.CheckBoxImg
            key={key}
            type="radio"
            isLeft
            customStyle={styles.mark}
            customContainerStyle={styles.card}
            value={key === chosen}
            onPress={() => setChosen(key)}
            title={label}
            img={<Icons.PaymentSelectRequest type={key} active={key === chosen} />}
            {...choiceLook(key === chosen)}
          />
        ))}
      </View>
    </FormScreen>
  );
};

export default PaymentRequestByAddress;
