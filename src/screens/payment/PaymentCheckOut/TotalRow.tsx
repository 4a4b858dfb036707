import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { Amount } from '@/services/types/payment';
import { moneyToPay } from '../invoice';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  foot: { paddingHorizontal: 24, paddingTop: 12, gap: 12 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});

export const TotalRow = ({ total }: { total?: Amount | null }) => (
  <View style={styles.total}>
    <Typography.Default title="payment.paymentOption.total" size={SIZE.S21} color={GRAY.DARK_SHADE} />
    <Typography.Default title={moneyToPay(total)} size={SIZE.S28} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
  </View>
);

/** Keeps the next step in sight. */
export const Foot = ({ children }: { children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.foot, { paddingBottom: Math.max(bottom, 24) }]}>{children}</View>;
};
