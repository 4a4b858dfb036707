import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { CARD_SHADOW } from '@/components/Cards/Default';
import { Icons } from '@/components/icons';
import { Gone } from '@/components/LoadFailed';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Notice, SheetBody } from '@/components/modals/Notice';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useSavePicture } from '@/hooks/useSavePicture';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { wordsOf } from '@/utils/textOf';
import { type InvoiceDisplay, isPaid } from '../invoice';
import { CountdownTimer } from './CountdownTimer';
import { InvoiceContent } from './InvoiceContent';
import { InvoicePictureView } from './InvoicePictureView';
import { Payer } from './Payer';
import { StatusCard } from './StatusCard';
import { usePaymentDetails } from './usePaymentDetails';

const { BLUE, FAMILY, GRAY, GREEN, ORANGE, RED, SIZE, WHITE } = STYLES;
const ICON = STYLES.DIMENSIONS_WIDTH / 5;

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  card: { padding: 16, gap: 16, borderRadius: 16, backgroundColor: WHITE.WHITE, boxShadow: CARD_SHADOW },
  countdown: { gap: 4, padding: 14, borderRadius: 10, backgroundColor: RED.ROSE_WHITE },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  save: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  round: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: WHITE.WHITE,
  },
  link: { alignSelf: 'center', minHeight: 44, paddingHorizontal: 24, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});

const Exclamation = () => (
  <Svg width={28} height={28} viewBox="0 0 28 28" fill="none" stroke={ORANGE.BITTERSWEET} strokeWidth={2}>
    <Circle cx={14} cy={14} r={12} />
    <Path d="M14 7.5v8M14 19.8v.6" strokeLinecap="round" />
  </Svg>
);

const MedicineSign = () => (
  <View style={styles.round}>
    <Icons.Medicine width={24} height={24} />
  </View>
);

const Small = ({ title, color = GRAY.DARK_SHADE }: { title: string; color?: string }) => (
  <Typography.Default title={title} size={SIZE.S19} color={color} textAlign="center" />
);

type Details = ReturnType<typeof usePaymentDetails>;

const InvoiceCard = ({
  invoice,
  details,
  save,
}: {
  invoice: InvoiceDisplay;
  details: Details;
  save: () => unknown;
}) => {
  const status = invoice.payment_status?.key;
  const isAwaited = status === 'payment_pending' || status === 'payment_failed';
  const isCounting = isAwaited && details.isPayWindowOpen;

  return (
    <View style={styles.card}>
      <InvoiceContent invoice={invoice} />
      {isCounting && (
        <View style={styles.countdown}>
          <Small title="payment.cannotCombinedPromotions" />
          {typeof invoice.payment_countdown_minute === 'number' && <Small title="payment.pleaseCompletePayment" />}
          <CountdownTimer
            visible={isCounting}
            targetTime={invoice.created_at}
            countdownMinte={invoice.payment_countdown_minute}
            handleSetState={details.closePayWindow}
          />
        </View>
      )}
      {!isCounting && (details.isSummary || status === 'paid') && <Payer payment={invoice.payment} />}
      {!invoice.is_can_pay && status !== 'payment_pending' && (
        <Press onPress={save} style={styles.save}>
          <Icons.Saveimage />
          <Typography.Default
            title="payment.downloadMedicalReceipt"
            size={SIZE.S21}
            fontFamily={FAMILY.BOLD}
            color={GREEN.PERSIAN}
          />
        </Press>
      )}
    </View>
  );
};

/** The next step stays in sight, with what it costs. */
const PayNow = ({ invoice, onPress }: { invoice: InvoiceDisplay; onPress: () => void }) => {
  const total = invoice.totalInformation[2];
  return (
    <>
      <View style={styles.total}>
        <Typography.Default title={total.name} size={SIZE.S21} color={GRAY.DARK_SHADE} />
        <Typography.Default title={total.value} size={SIZE.S28} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
      </View>
      <Buttons.DefaultButton title="payment.completePayment" onPress={onPress} />
    </>
  );
};

const ReceiptButton = ({ invoice, details }: { invoice: InvoiceDisplay; details: Details }) => {
  if (invoice.payment_status?.key !== 'paid' || invoice.is_can_pay) return null;
  // Only the next step is filled: after a payment that is the way home.
  const Button = details.isSummary ? Buttons.OutlineButton : Buttons.DefaultButton;
  if (details.isEtax) {
    return <Button title="payment.requestETax" onPress={details.requestETax} />;
  }
  return (
    <>
      <Button
        title={invoice.has_printed ? 'payment.requestCopyPaperReceipt' : 'payment.requestPaperReceipt'}
        disabled={!details.canRequestPaperReceipt}
        onPress={details.requestPaperReceipt}
      />
      {details.isReceiptUnderWay && <Small title="app.payment.receiptUnderWay" />}
    </>
  );
};

const Actions = ({ invoice, details }: { invoice: InvoiceDisplay; details: Details }) => {
  const HomeButton = invoice.is_can_pay ? Buttons.OutlineButton : Buttons.DefaultButton;
  return (
    <>
      {!!invoice.is_can_pay && <PayNow invoice={invoice} onPress={details.payNow} />}
      <ReceiptButton invoice={invoice} details={details} />
      {details.isSummary && <HomeButton title="common.backHome" onPress={details.goHome} />}
      <Press role="link" onPress={details.viewDetails} style={styles.link}>
        <Typography.Default
          title="payment.viewDetails"
          size={SIZE.S21}
          color={BLUE.CERULEAN}
          customStyle={styles.underlined}
        />
      </Press>
    </>
  );
};

const PaymentDetails = () => {
  const details = usePaymentDetails();
  const { language } = useText();
  const picture = useRef<View>(null);
  const savePicture = useSavePicture();
  const { step_1: invoice, isLoading, isSummary } = details;
  const status = invoice?.payment_status?.key;
  const handleSavePicture = () => savePicture(picture, `invoice-${invoice?.id}`);
  const medicine = wordsOf(invoice?.remark_medicine, language);
  // Whoever has paid must not be asked to pay.
  const needsHint = status === 'payment_failed' || (!details.isHistory && !isSummary && !isPaid(invoice));

  const hasFailed = !invoice && details.hasFailed && !isLoading;
  const footer = invoice ? (
    <Actions invoice={invoice} details={details} />
  ) : (
    hasFailed && isSummary && <Buttons.OutlineButton title="common.backHome" onPress={details.goHome} />
  );

  return (
    <>
      <AndroidBackControl action={isSummary ? details.goHome : details.leave} />
      {!!invoice && !isLoading && (
        <InvoicePictureView
          ref={picture}
          invoice={invoice}
          title={isSummary || status === 'paid' ? 'payment.details.summaryTitle' : 'payment.details.title'}
        />
      )}
      {/* It covers that picture. */}
      <Page
        ground={GREEN.ALICE_BLUE}
        isImage
        isSubImgHeader
        isBack={!isSummary}
        onPress={details.leave}
        title={status === 'paid' ? 'payment.details.summaryTitle' : 'payment.details.title'}
        of={{ hasFailed, reload: details.load }}
        instead={details.gone && <Gone text="app.gone.bill" detail="app.gone.billDetail" {...details.gone} />}
        gap={12}
        scroll={{ contentContainerStyle: isLoading && styles.hidden }}
        footer={footer}
      >
        {!!invoice && (
          <>
            {!details.isHistory && !details.isBeingPaid && status === 'payment_pending' && (
              <StatusCard
                icon={<Exclamation />}
                text="payment.pending.title"
                color={GRAY.DARK_SHADE}
                backgroundColor={RED.ROSE_WHITE}
              />
            )}
            {!!medicine && (
              <StatusCard icon={<MedicineSign />} text={medicine} color={WHITE.WHITE} backgroundColor={GREEN.PERSIAN} />
            )}
            <InvoiceCard invoice={invoice} details={details} save={handleSavePicture} />
            {needsHint && <Small title="payment.completeByYourSelfOrContactFinancialDepartment" />}
          </>
        )}
      </Page>
      <BottomSheet sheetRef={details.closedSheet} snapPoints={['40%']}>
        <SheetBody>
          <Notice
            icon={<Icons.Error width={ICON} height={ICON} />}
            title="payment.error.title1"
            description="payment.error.title2"
          />
          <Buttons.DefaultButton title="common.button.ok2" onPress={() => details.closedSheet.current?.close()} />
        </SheetBody>
      </BottomSheet>
    </>
  );
};

export default PaymentDetails;
