import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { Invoice } from '@/services/types/payment';
import { isCard, methodName } from '../invoice';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({ box: { gap: 2, padding: 14, borderRadius: 10, backgroundColor: WHITE.GHOST } });

/** Who has paid, and how. */
export const Payer = ({ payment }: Pick<Invoice, 'payment'>) => {
  const { firstname, lastname, email, mobile_no } = payment?.user?.profile ?? {};
  const method = payment?.payment_option_key;
  const lines = [email || '-', mobile_no || '-', methodName(method), isCard(method) && payment?.source?.card_masking];
  return (
    <View style={styles.box}>
      <Typography.Default
        title={`${firstname || '-'} ${lastname || '-'}`}
        size={SIZE.S21}
        fontFamily={FAMILY.BOLD}
        color={GRAY.DARK_SHADE}
      />
      {lines.map(
        (line, index) =>
          !!line && <Typography.Default key={index} title={line} size={SIZE.S20} color={GRAY.DARK_SHADE} />,
      )}
    </View>
  );
};
