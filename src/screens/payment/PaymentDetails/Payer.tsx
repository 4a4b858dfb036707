import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Invoice } from '@/services/types/payment';

const { FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({ box: { gap: 2, padding: 14, borderRadius: 10, backgroundColor: WHITE.GHOST } });

const METHODS = 'payment.paymentMethods.';

/** Who has paid, and how. */
export const Payer = ({ payment }: Pick<Invoice, 'payment'>) => {
  const { t } = useText();
  const { firstname, lastname, email, mobile_no } = payment?.user?.profile ?? {};
  const method = payment?.payment_option_key === 'credit_card_embedded' ? 'credit_card' : payment?.payment_option_key;
  const name = t(`${METHODS}${method}`);
  const lines = [
    email || '-',
    mobile_no || '-',
    name.startsWith(METHODS) ? '-' : name,
    method === 'credit_card' && payment?.source?.card_masking,
  ];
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
