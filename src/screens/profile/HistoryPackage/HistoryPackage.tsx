import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import type { PackageOrder } from '@/services/types/package';
import { statusKeyOf } from '@/utils/paymentStatus';
import { textOf } from '@/utils/textOf';
import { useHistoryPackage } from './useHistoryPackage';

const { GRAY, GREEN, ORANGE, RED, WHITE } = STYLES;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: WHITE.WHITE },
  list: { flexGrow: 1, padding: 16, gap: 16 },
  middle: { flex: 1, justifyContent: 'center' },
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
  const { t, language } = useText();
  const { account, status } = order;
  // The card writes its own colons.
  const label = (key: string) => t(key).replace(/\s*:\s*$/, '');
  return (
    <Cards.DashLine
      date={order.created_at}
      customTitle={textOf(status, 'name', language) || '-'}
      customColorTitle={renderColor(statusKeyOf(status))}
      image_uri={textOf(account, 'image_uri', language)}
      contentData={[
        { title: label('myhealth.orderIdPackage'), value: order.order_id },
        { title: label('myhealth.hospital'), value: textOf(account, 'shortname', language) },
      ]}
      onPress={onPress}
    />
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
