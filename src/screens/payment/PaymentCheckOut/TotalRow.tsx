import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { Amount } from '@/services/types/payment';
import { moneyToPay } from '../invoice';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});

export const TotalRow = ({ total }: { total?: Amount | null }) => (
  <View style={styles.total}>
    <Typography.Default title="payment.paymentOption.total" size={SIZE.S21} color={GRAY.DARK_SHADE} />
    <Typography.Default title={moneyToPay(total)} size={SIZE.S28} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
  </View>
);
