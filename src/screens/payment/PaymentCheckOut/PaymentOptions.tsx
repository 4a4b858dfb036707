import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Inputs } from '@/components/Inputs';
import { LoadFailed } from '@/components/LoadFailed';
import { useText } from '@/lang';
import { Content, Footed, Middle } from '@/screens/shared/Content';
import { Waiting } from '@/screens/shared/Waiting';
import { choiceLook } from '../ChoiceRow';
import { methodName } from '../invoice';
import { TotalRow } from './TotalRow';
import type { usePaymentCheckOut } from './usePaymentCheckOut';

const styles = StyleSheet.create({
  options: { gap: 12 },
  card: { minHeight: 64 },
  mark: { marginRight: 4 },
  name: { flex: 1 },
});

type CheckOut = ReturnType<typeof usePaymentCheckOut>;
type OptionListProps = Pick<CheckOut, 'options' | 'hasFailed' | 'reload' | 'chosen' | 'choose'>;

export const OptionList = ({ options, hasFailed, reload, chosen, choose }: OptionListProps) => {
  const { t } = useText();
  return (
    <Content>
      <Typography.Heading rank="card" title="payment.paymentOption.selectPaymentMethod" />
      {options?.length ? (
        <View style={styles.options} role="radiogroup">
          {options.map((option) => (
            <Inputs.CheckBoxImg
              key={option.key}
              type="radio"
              isLeft
              isImgRight
              value={option.key === chosen?.key}
              onPress={() => choose(option)}
              title="payment.paymentOption.payWith"
              accessibilityLabel={`${t('payment.paymentOption.payWith')} ${methodName(option.key)}`}
              img={<Icons.PaymentMethod method={option.key} width={70} height={40} />}
              customStyle={styles.mark}
              customStyleTitle={styles.name}
              customContainerStyle={styles.card}
              {...choiceLook(option.key === chosen?.key)}
            />
          ))}
        </View>
      ) : (
        <Middle>
          {hasFailed && <LoadFailed onRetry={reload} />}
          {!!options && <Cards.NotFound />}
          {!hasFailed && !options && <Waiting />}
        </Middle>
      )}
    </Content>
  );
};

export const PaymentOptions = (checkOut: CheckOut) => (
  <Footed
    footer={
      <>
        <TotalRow total={checkOut.total} />
        <Buttons.DefaultButton
          title="payment.paymentOption.placeOrder"
          disabled={!checkOut.chosen}
          onPress={checkOut.placeOrder}
        />
      </>
    }
  >
    <OptionList {...checkOut} />
  </Footed>
);
