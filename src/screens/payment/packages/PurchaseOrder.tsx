import { type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { Icons } from '@/components/icons';
import { Ring } from '@/components/icons/Ring';
import { Images } from '@/components/Images';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Notice, Pair, SheetBody } from '@/components/modals/Notice';
import { Typography } from '@/components/Typography';
import { WayTile } from '@/components/WayTile';
import { EDGE, STYLES } from '@/constants/styles';
import { useSavePicture } from '@/hooks/useSavePicture';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import type { PackageOrder } from '@/services/types/package';
import { textOf } from '@/utils/textOf';
import { type DisplayRow } from '../invoice';
import { RenderText } from '../PaymentDetails/InvoiceContent';
import { StatusCard } from '../PaymentDetails/StatusCard';
import { baht } from './shop';
import { canStillBePaid, orderSummary, renderColor } from './summary';
import { usePurchaseOrder } from './usePurchaseOrder';

const { BLUE, FAMILY, GRAY, GREEN, RED, SIZE, WHITE } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');
const FRAME = 52;

const styles = StyleSheet.create({
  page: { padding: 0, gap: 0 },
  unsure: { paddingHorizontal: EDGE, paddingTop: 16 },
  receipt: { padding: EDGE, gap: 16, backgroundColor: WHITE.WHITE },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  rows: { gap: 6 },
  line: { height: 1, backgroundColor: GRAY.GRAY95 },
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  label: { flex: 1 },
  below: { gap: 12, paddingHorizontal: EDGE },
  save: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  home: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 24 },
  underlined: { textDecorationLine: 'underline' },
});

const RenderReceipt = ({ rows }: { rows: DisplayRow[] }) => (
  <View style={styles.rows}>
    {rows.map((row) =>
      row.key ? (
        <RenderText
          key={row.name}
          row={row}
          isBold
          color={renderColor(row.key)}
          icon={<Icons.PaymentStatus type={row.key} receipt_no />}
        />
      ) : (
        <RenderText key={row.name} row={row} />
      ),
    )}
  </View>
);

/** What the person can keep as a picture. */
const Receipt = ({ ref, order }: { ref: Ref<View>; order: PackageOrder }) => {
  const { language } = useText();
  const { purchase, user, orders } = orderSummary(order, language);
  return (
    <View ref={ref} collapsable={false} style={styles.receipt}>
      <View style={styles.head}>
        <Images.Default
          src={textOf(order.account, 'image_uri', language)}
          srcError={NO_LOGO}
          resizeMode="contain"
          width={STYLES.DIMENSIONS_WIDTH * 0.24}
          height={64}
        />
        <Typography.Default title={`HN : ${order.patient?.hn || '-'}`} size={SIZE.S20} fontFamily={FAMILY.BOLD} />
      </View>
      <Dashes color={GREEN.PERSIAN} />
      <RenderReceipt rows={purchase} />
      <View style={styles.line} />
      <RenderReceipt rows={user} />
      <View style={styles.line} />
      <Typography.Heading rank="card" title="myPackage.summary" />
      <View style={styles.rows}>
        {orders.map(({ label, quantity }, index) => (
          <View key={index} style={styles.row}>
            <Typography.Default title={label} size={SIZE.S21} color={GRAY.DARK_SHADE} customStyle={styles.label} />
            <Typography.Default title={`x ${quantity}`} size={SIZE.S21} color={GRAY.DARK_SHADE} />
          </View>
        ))}
      </View>
      <Dashes color={GRAY.GAINSBORO_PASTEL} />
      <View style={styles.row}>
        <Typography.Default title="myPackage.total" size={SIZE.S22} fontFamily={FAMILY.BOLD} />
        <Typography.Default
          title={baht(order.total_price)}
          size={SIZE.S28}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
        />
      </View>
    </View>
  );
};

const CancelSheet = ({ sheet, onConfirm }: { sheet: Purchase['cancelSheet']; onConfirm: () => unknown }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet sheetRef={sheet.sheetRef} snapPoints={[bottom ? '25%' : '35%']}>
      <SheetBody>
        <Notice title="myPackage.cancelPayHeader" description="myPackage.cancelPaySubHeader" />
        <Pair
          left={<Buttons.OutlineButton title="common.button.no" onPress={sheet.close} />}
          right={<Buttons.DefaultButton title="common.button.confirm" onPress={onConfirm} />}
        />
      </SheetBody>
    </BottomSheet>
  );
};

type Purchase = ReturnType<typeof usePurchaseOrder>;

const HomeLink = ({ onPress }: { onPress: () => void }) => (
  <Press role="link" onPress={onPress} style={styles.home}>
    <Typography.Default title="common.backHome" size={SIZE.S21} color={BLUE.CERULEAN} customStyle={styles.underlined} />
  </Press>
);

const PurchaseOrder = () => {
  const purchase = usePurchaseOrder();
  const { order, cancelSheet } = purchase;
  const receipt = useRef<View>(null);
  const savePicture = useSavePicture();
  const handleSavePicture = () => savePicture(receipt, `order-${order?.order_id ?? order?.id}`);

  return (
    <>
      <AndroidBackControl action={purchase.back} />
      <Page
        onPress={purchase.back}
        title={purchase.title ?? ''}
        of={{ hasFailed: !order && purchase.hasFailed, reload: purchase.retry }}
        instead={!!order && !order.details && <Cards.NotFound />}
        scroll={{ contentContainerStyle: !!order?.details && styles.page }}
        footer={
          !!order &&
          canStillBePaid(order) && (
            <Pair
              left={<Buttons.OutlineButton title="myPackage.cancelPayButton" onPress={cancelSheet.open} />}
              right={<Buttons.DefaultButton title="myPackage.rePayButton" onPress={purchase.rePay} />}
            />
          )
        }
      >
        {!!order?.details && (
          <>
            {purchase.isUnsure && (
              <View style={styles.unsure}>
                <StatusCard
                  icon={<Icons.Clock width={28} height={28} />}
                  text="app.payment.unknownOrder"
                  color={GRAY.DARK_SHADE}
                  backgroundColor={RED.ROSE_WHITE}
                />
              </View>
            )}
            <Receipt ref={receipt} order={order} />
            <View style={styles.below}>
              <Press onPress={handleSavePicture} style={styles.save}>
                <Icons.Saveimage />
                <Typography.Default
                  title="myPackage.download"
                  size={SIZE.S21}
                  fontFamily={FAMILY.BOLD}
                  color={GREEN.PERSIAN}
                />
              </Press>
              {order.status?.key === 'paid' && (
                <WayTile
                  icon={
                    <Ring size={FRAME} color={GREEN.BERMUDA}>
                      <Icons.Calendar width={FRAME * 0.6} height={FRAME * 0.6} />
                    </Ring>
                  }
                  title="myPackage.appointment"
                  detail="myPackage.appointmentDetail"
                  onPress={purchase.navigationAppointmentAfterBoughtPackage}
                />
              )}
              {purchase.hasHomeLink && <HomeLink onPress={purchase.goHome} />}
            </View>
          </>
        )}
      </Page>
      <CancelSheet sheet={cancelSheet} onConfirm={purchase.handleCancelOrder} />
    </>
  );
};

export default PurchaseOrder;
