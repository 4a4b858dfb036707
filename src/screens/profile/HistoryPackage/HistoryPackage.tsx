import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { none, Page } from '@/screens/shared/Page';
import { DatedRow, Labelled } from '@/screens/shared/records';
import type { PackageOrder } from '@/services/types/package';
import { statusKeyOf } from '@/utils/paymentStatus';
import { textOf } from '@/utils/textOf';
import { useHistoryPackage } from './useHistoryPackage';

const { GRAY, GREEN, ORANGE, RED } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { flex: 1 },
});

const COLOURS = new Map<string | undefined, string>([
  ['payment_pending', ORANGE.YELLOW],
  ['paid', GREEN.PERSIAN],
  ['payment_cancelled', RED.ORANGE],
  ['payment_failed', RED.ORANGE],
  ['receipt_failed', RED.ORANGE],
]);

const renderColor = (status?: string): string => COLOURS.get(status) ?? GRAY.DARK_SHADE;

const CardWithDashLine = ({ order, onPress }: { order: PackageOrder; onPress: () => void }) => {
  const { language } = useText();
  const { account, status } = order;
  return (
    <DatedRow date={order.created_at} onPress={onPress}>
      <View style={styles.head}>
        <Typography.Default
          title={textOf(status, 'name', language) || '-'}
          size={STYLES.SIZE.S24}
          fontFamily={STYLES.FAMILY.BOLD}
          color={renderColor(statusKeyOf(status))}
          customStyle={styles.status}
        />
        <Images.Default
          src={textOf(account, 'image_uri', language)}
          srcError={NO_LOGO}
          resizeMode="contain"
          width={60}
          height={30}
        />
      </View>
      <Labelled label="myhealth.orderIdPackage" value={order.order_id} />
      <Labelled label="myhealth.hospital" value={textOf(account, 'shortname', language)} />
    </DatedRow>
  );
};

const HistoryPackage = () => {
  const { hasHospital, orders, open, ...load } = useHistoryPackage();
  return (
    <Page
      header={<HospitalHeader />}
      of={load}
      instead={hasHospital ? none(orders) : <Cards.NotFound textLine2="common.please_select_the_hospital" />}
    >
      {orders?.map((order) => (
        <CardWithDashLine key={order.id} order={order} onPress={() => open(order)} />
      ))}
    </Page>
  );
};

export default HistoryPackage;
