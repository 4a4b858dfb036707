import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Dashes } from '@/components/Cards/Dashes';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import type { Invoice } from '@/services/types/payment';
import { dateText, formatDate } from '@/utils/date';
import { keepTogether } from '@/utils/keepTogether';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { patientName, visitLabel } from '../invoice';
import { EnlargedTable } from './EnlargedTable';
import { ReceiptTable } from './ReceiptTable';
import { receiptRows } from './receiptRows';

const { BLACK, BLUE, FAMILY, GRAY, SIZE } = STYLES;
/** The table needs the width. */
const TABLE_EDGE = 8;
const TABLE = { width: STYLES.DIMENSIONS_WIDTH - 2 * TABLE_EDGE, typeSize: SIZE.S14 };
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: EDGE,
    gap: 16,
  },
  dashes: { paddingHorizontal: EDGE },
  columns: { flexDirection: 'row', paddingHorizontal: EDGE, gap: 16 },
  column: { flex: 1, gap: 6 },
  hint: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  table: { flexGrow: 1, paddingHorizontal: TABLE_EDGE },
});

const RenderText = ({ label, value }: { label: string; value?: string | null }) => {
  const { t } = useText();
  return (
    <Typography.Default size={SIZE.S18} color={BLACK}>
      {t(label)}
      <Typography.Default title={value || '-'} size={SIZE.S18} fontFamily={FAMILY.BOLD} color={BLACK} />
    </Typography.Default>
  );
};

/** An invoice as the hospital prints it. */
const MoreDetails = () => {
  const { invoiceDetails } = useParams<'MoreDetails'>();
  const { language } = useText();
  const [isEnlarged, setEnlarged] = useState(false);
  const invoice: Partial<Invoice> = invoiceDetails ?? {};
  const rows = useMemo(() => receiptRows({ detail: invoiceDetails?.detail }, language), [invoiceDetails, language]);
  const enlarge = () => setEnlarged(true);

  return (
    <>
      <Page title="payment.moreDetail.title" scroll={{ contentContainerStyle: styles.content }}>
        <View style={styles.head}>
          <Images.Default
            src={textOf(invoice.account, 'image_uri', language)}
            srcError={NO_LOGO}
            resizeMode="contain"
            width={STYLES.DIMENSIONS_WIDTH * 0.26}
            height={72}
          />
          <View>
            <RenderText label="Print Date : " value={formatDate(invoice.created_at, 'DD-MM-YYYY', language)} />
            <RenderText label="Print Time : " value={formatDate(invoice.created_at, 'HH:mm', language)} />
          </View>
        </View>
        <View style={styles.dashes}>
          <Dashes color={GRAY.GAINSBORO_PASTEL} />
        </View>
        <View style={styles.columns}>
          <View style={styles.column}>
            <RenderText label="payment.moreDetail.hospital" value={textOf(invoice.account, 'shortname', language)} />
            <RenderText label="payment.moreDetail.patientName" value={patientName(invoice, language)} />
            <RenderText label="payment.moreDetail.date" value={keepTogether(dateText(invoice.visit_date, language))} />
          </View>
          <View style={styles.column}>
            <RenderText label="payment.moreDetail.patientType" value={invoice.type?.toUpperCase()} />
            <RenderText label="HN : " value={invoice.patient_info?.hn} />
            <RenderText label={visitLabel(invoice)} value={invoice.vn_an} />
          </View>
        </View>
        <Press onPress={enlarge} dim={0.7} style={styles.hint}>
          <Icons.SearchInput width={16} height={16} tintColor={BLUE.CERULEAN} />
          <Typography.Default title="app.payment.enlarge" size={SIZE.S18} color={BLUE.CERULEAN} />
        </Press>
        <ScrollView horizontal contentContainerStyle={styles.table}>
          <Press onPress={enlarge} dim={0.7}>
            <ReceiptTable {...TABLE} rows={rows} />
          </Press>
        </ScrollView>
      </Page>
      <EnlargedTable {...TABLE} rows={rows} isOpen={isEnlarged} close={() => setEnlarged(false)} />
    </>
  );
};

export default MoreDetails;
