import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useCover } from '@/hooks/useCover';
import { useText } from '@/lang';
import { paymentService } from '@/services/paymentService';
import type { Invoice, ReceiptRequest } from '@/services/types/payment';
import { useAppDispatch, useAppSelector } from '@/store';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { logFailure } from '@/store/loaders/logFailure';
import { openModalPaymentSlipLanguage } from '@/store/modal';
import { paymentState, setPayment } from '@/store/payment';
import { allHospital } from '@/store/userHospitals';
import { Event } from '@/utils/Event';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { serverNow } from '@/utils/serverTime';
import { invoiceDisplay, payWindowEnd } from '../invoice';
import { onReturn } from '../onReturn';

const { PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

/** The hospital works on one request for an invoice at a time. */
const isUnderWay = ({ allocate_at, pickup_at, success_at, cancelled_at }: ReceiptRequest): boolean =>
  !!allocate_at && !pickup_at && !success_at && !cancelled_at;

const isWindowOpen = ({ created_at, payment_countdown_minute }: Invoice): boolean =>
  // Where the server sets no limit, its own check before the payment decides.
  serverNow() < (payWindowEnd(created_at, payment_countdown_minute) ?? Infinity);

export const usePaymentDetails = () => {
  const { invoice_id, member_id, isHistory = false, isSummary = false } = useParams<'PaymentDetails'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const cover = useCover();
  const { language } = useText();
  const steps = useAppSelector(paymentState);
  const hospitals = useAppSelector(allHospital);

  const [invoice, setInvoice] = useState<Invoice>();
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [receipt, setReceipt] = useState<'unknown' | 'free' | 'under way'>('unknown');
  const [isPayWindowOpen, setPayWindowOpen] = useState(false);
  const closedSheet = useRef<SheetHandle>(null);
  const asked = useRef<typeof invoice_id>(undefined);

  const getInvoiceById = useCallback(async () => {
    setLoading(true);
    const reply =
      invoice_id === undefined
        ? undefined
        : await paymentService.GET_INVOICE_BY_ID(invoice_id, member_id ? { member_id } : undefined);
    // A message may have led to another invoice meanwhile.
    if (asked.current !== invoice_id) return;
    setLoading(false);
    setFailed(!reply?.success);
    if (!reply?.success) return logFailure('getInvoiceById', reply);
    const { data } = reply;
    if (isSummary && data.is_medicine) Event.emit('SET_RECEIVE_MEDICINE');
    setInvoice(data);
    setPayWindowOpen(isWindowOpen(data));
  }, [invoice_id, member_id, isSummary]);

  const checkInvoiceStatus = useCallback(async () => {
    if (invoice_id === undefined) return;
    const reply = await paymentService.GET_MY_CURRENT_INVOICE_REQUEST(invoice_id);
    if (reply?.success && asked.current === invoice_id) setReceipt(isUnderWay(reply.data ?? {}) ? 'under way' : 'free');
  }, [invoice_id]);

  const load = useCallback(() => {
    if (asked.current !== invoice_id) {
      setInvoice(undefined);
      setReceipt('unknown');
    }
    asked.current = invoice_id;
    void cover(getInvoiceById);
    void checkInvoiceStatus();
  }, [invoice_id, cover, getInvoiceById, checkInvoiceStatus]);

  useFocusEffect(load);
  const isAwaited = invoice?.payment_status?.key === 'payment_pending';
  useFocusEffect(useCallback(() => (isAwaited ? onReturn(load) : undefined), [isAwaited, load]));

  const step_1 = useMemo(() => invoice && invoiceDisplay(invoice, language), [invoice, language]);

  const isEtax = hospitals.find(({ key }) => key === invoice?.account?.key)?.patient?.has_etax === true;

  /** From here on the invoice goes with the person to the end of the payment or of the request. */
  const take = () => {
    if (!step_1) return;
    const { member_id: _earlier, ...others } = steps;
    dispatch(setPayment({ ...others, step_1, ...(member_id && { member_id }) }));
  };

  /** The cards of the home screen may still ask for money that has been paid. */
  const reloadCards = () => void dispatch(getSmartNavigations());

  const goHome = () => {
    navigation.reset(ROUTER_PATH.TAB_STACK);
    reloadCards();
  };

  return {
    step_1,
    isLoading,
    hasFailed,
    isHistory,
    isSummary,
    isEtax,
    isPayWindowOpen,
    setPayWindowOpen,
    canRequestPaperReceipt: receipt === 'free',
    isReceiptUnderWay: receipt === 'under way',
    closedSheet,
    load,
    goHome,

    leave: () => {
      navigation.goBack();
      reloadCards();
    },

    payNow: () => {
      if (!invoice || !isWindowOpen(invoice)) {
        closedSheet.current?.present();
        return;
      }
      take();
      navigation.navigate(PAYMENT_HISTORY.MORE_DETAILS, { isEtax });
    },

    requestETax: () => {
      take();
      navigation.navigate(PAYMENT_HISTORY.EMAIL);
    },

    requestPaperReceipt: () => {
      take();
      dispatch(openModalPaymentSlipLanguage());
    },

    viewDetails: () => navigation.navigate(PAYMENT_HISTORY.SEE_MORE, { invoiceDetails: step_1 }),
  };
};
