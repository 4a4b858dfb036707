import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { DatedRow, Labelled } from '@/screens/shared/records';
import type { PackageOrder } from '@/services/types/package';
import { statusKeyOf } from '@/utils/paymentStatus';
import { textOf } from '@/utils/textOf';
import { useHistoryPackage } from './useHistoryPackage';

const { GRAY, GREEN, ORANGE, RED, WHITE } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: WHITE.WHITE },
  list: { flexGrow: 1, padding: 16, gap: 16 },
  middle: { flex: 1, justifyContent: 'center' },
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
  const { bottom } = useSafeAreaInsets();
  const { hasHospital, orders, hasFailed, retry, open } = useHistoryPackage();

  const whenEmpty = () => {
    if (!hasHospital) return <Cards.NotFound textLine2="common.please_select_the_hospital" />;
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    return orders && <Cards.NotFound />;
  };

  return (
    <View style={styles.ground}>
      <HospitalHeader />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}>
        {orders?.length ? (
          orders.map((order) => <CardWithDashLine key={order.id} order={order} onPress={() => open(order)} />)
        ) : (
          <View style={styles.middle}>{whenEmpty()}</View>
        )}
      </ScrollView>
    </View>
  );
};

export default HistoryPackage;
