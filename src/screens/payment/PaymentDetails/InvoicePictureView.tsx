import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenTitle } from '@/components/Header/ScreenTitle';
import { Typography } from '@/components/Typography';
import { methodOf } from '@/constants/paymentMethods';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { namesOf } from '@/utils/textOf';
import type { InvoiceDisplay } from '../invoice';
import { InvoiceContent } from './InvoiceContent';

const { GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, right: 0, padding: 20, gap: 16, backgroundColor: WHITE.WHITE },
  closing: { gap: 2, paddingTop: 4 },
});

interface InvoicePictureViewProps {
  ref: Ref<View>;
  title: string;
  invoice: InvoiceDisplay;
}

/** The invoice as a picture to keep. It lies unseen behind the screen. */
export const InvoicePictureView = ({ ref, title, invoice }: InvoicePictureViewProps) => {
  const { language } = useText();
  const { email, mobile_no } = invoice.payment?.user?.profile ?? {};
  const name = namesOf(invoice.patient_info, language).map((part) => part || '-');
  return (
    <View ref={ref} collapsable={false} style={styles.picture} aria-hidden pointerEvents="none">
      <ScreenTitle title={title} />
      <InvoiceContent invoice={invoice} />
      <View style={styles.closing}>
        {[
          name.join(' '),
          email || '-',
          mobile_no || '-',
          methodOf(invoice.payment?.payment_option_key)?.inPicture ?? ' ',
        ].map((line, index) => (
          <Typography.Default key={index} title={line} size={SIZE.S20} color={GRAY.DARK_SHADE} />
        ))}
      </View>
    </View>
  );
};
