import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { MoreFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { Inputs } from '@/components/Inputs';
import { LANGUAGES, RoundFlag } from '@/components/modals/PaymentSlipLanguage';
import { FormScreen } from '@/screens/shared/forms';
import { ChoiceRow } from './ChoiceRow';
import { usePaymentMoreDetails } from './usePaymentMoreDetails';

const styles = StyleSheet.create({ content: { gap: 28 }, question: { gap: 12 } });

const POINTS = [
  { key: 'need', label_th: 'ต้องการ', label_en: 'Yes' },
  { key: 'unNeed', label_th: 'ไม่ต้องการ', label_en: 'No' },
] as const;

const RECEIPTS = LANGUAGES.map(({ Flag, ...language }) => ({
  ...language,
  img: <RoundFlag Flag={Flag} />,
}));

const PaymentMoreDetails = () => {
  const options = usePaymentMoreDetails();
  return (
    <FormScreen
      title="payment.moreInformation.title"
      footer={<Buttons.DefaultButton title="common.button.confirm" onPress={options.confirm} />}
    >
      <View style={styles.content}>
        <View style={styles.question}>
          <Typography.Heading rank="card" title="payment.moreInformation.dozedave" />
          {options.retryPoints ? (
            <MoreFailed onRetry={options.retryPoints} />
          ) : (
            <ChoiceRow
              label="payment.moreInformation.dozedave"
              choices={POINTS}
              chosen={options.points}
              choose={options.setPoints}
              disabled={!options.isMember}
            />
          )}
        </View>
        {options.asksForLanguage && (
          <View style={styles.question}>
            <Typography.Heading rank="card" title="payment.moreInformation.language" />
            <ChoiceRow
              label="payment.moreInformation.language"
              choices={RECEIPTS}
              chosen={options.language}
              choose={options.setLanguage}
            />
          </View>
        )}
        <Inputs.InputText
          label="payment.moreInformation.address"
          placeholder="payment.moreInformation.pleaseSpecify"
          multiline
          maxLength={200}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          value={options.remarks}
          onChangeText={options.setRemarks}
        />
      </View>
    </FormScreen>
  );
};

export default PaymentMoreDetails;
