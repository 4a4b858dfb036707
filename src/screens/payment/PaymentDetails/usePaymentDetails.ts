import { useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useText } from '@/lang';
import { unlessGone } from '@/services/answers';
import { paymentService } from '@/services/paymentService';
import type { Id } from '@/services/types/core';
import type { Invoice, ReceiptRequest } from '@/services/types/payment';
import { useAppDispatch, useAppSelector } from '@/store';
import { billNamed, isBeingPaid } from '@/store/dues';
import { getSmartNavigations } from '@/store/loaders/getSmartNavigations';
import { openModalPaymentSlipLanguage } from '@/store/modal';
import { paymentState, setPayment } from '@/store/payment';
import type { RootState } from '@/store/types';
import { allHospital } from '@/store/userHospitals';
import { Event } from '@/utils/Event';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { serverNow } from '@/utils/serverTime';
import { invoiceDisplay, isPaid, payWindowEnd, statusNow } from '../invoice';

const { MY_FAMILY, PAYMENT_HISTORY } = ROUTER_PATH.MYPROFILE_STACK;

/** The hospital works on one request for an invoice at a time. */
const isUnderWay = (request?: ReceiptRequest | null): boolean => {
  const { allocate_at, pickup_at, success_at, cancelled_at } = request ?? {};
  return !!allocate_at && !pickup_at && !success_at && !cancelled_at;
};

const isWindowOpen = ({ created_at, payment_countdown_minute }: Invoice): boolean =>
  // Where the server sets no limit, its own check before the payment decides.
  serverNow() < (payWindowEnd(created_at, payment_countdown_minute) ?? Infinity);

const getInvoiceById = (invoiceId: Id, member_id?: Id) =>
  unlessGone(paymentService.GET_INVOICE_BY_ID(invoiceId, member_id ? { member_id } : undefined));

const checkInvoiceStatus = (invoiceId: Id) => paymentService.GET_MY_CURRENT_INVOICE_REQUEST(invoiceId);

/** The invoice that the route names, and how the request for its receipt stands. */
const useInvoice = () => {
  const { invoice_id, member_id, isSummary } = useParams<'PaymentDetails'>();
  const isNamed = invoice_id !== undefined;
  const { data, ...load } = useLoad(getInvoiceById, isNamed && [invoice_id, member_id], {
    covers: true,
    mayBeNone: true,
  });
  const receipt = useLoad(checkInvoiceStatus, isNamed && [invoice_id], { mayBeNone: true });
  const { getState } = useStore<RootState>();
  const look = () => {
    // Whoever has begun to pay, here or in the banking app, is not asked for the money before the hospital has answered.
    const canStay = data && (isPaid(data) || !billNamed(getState(), data.id));
    void (canStay ? load.refresh() : load.reload());
    void receipt.refresh();
  };
  useOnReturn(look, data && !isPaid(data) ? look : undefined);

  useEffect(() => {
    if (isSummary && data?.is_medicine) Event.emit('SET_RECEIVE_MEDICINE');
  }, [isSummary, data]);

  return {
    invoice: data ?? undefined,
    isGone: data === null,
    isLoading: load.isLoading,
    hasFailed: load.hasFailed || !isNamed,
    receipt: receipt.data,
    load: look,
  };
};

export const usePaymentDetails = () => {
  const { member_id, isHistory = false, isSummary = false } = useParams<'PaymentDetails'>();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { language } = useText();
  const steps = useAppSelector(paymentState);
  const hospitals = useAppSelector(allHospital);
  const { invoice, isGone, isLoading, hasFailed, receipt, load } = useInvoice();

  const closedSheet = useRef<SheetHandle>(null);
  /** The invoice whose time has run out while it was in sight. */
  const [expired, setExpired] = useState<Invoice>();
  const isPayWindowOpen = !!invoice && expired !== invoice && isWindowOpen(invoice);

  const isInPayment = useAppSelector((root) => isBeingPaid(root, invoice?.id));
  const step_1 = useMemo(
    () => invoice && invoiceDisplay(statusNow(invoice, isInPayment), language),
    [invoice, isInPayment, language],
  );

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
    navigation.goHome();
    reloadCards();
  };

  return {
    step_1,
    isBeingPaid: isInPayment,
    isLoading,
    hasFailed,
    isHistory,
    isSummary,
    isEtax,
    isPayWindowOpen,
    closePayWindow: () => setExpired(invoice),
    // Until the hospital has said how an earlier request stands, nobody knows.
    canRequestPaperReceipt: receipt !== undefined && !isUnderWay(receipt),
    isReceiptUnderWay: isUnderWay(receipt),
    closedSheet,
    load,
    goHome,

    /** The way on from a bill that is no longer there. */
    gone: isGone && {
      button: member_id ? 'myFamily.detailsMember' : 'payment.medicalExpenses',
      onPress: () =>
        member_id
          ? navigation.backTo(MY_FAMILY.INFORMATION_FAMILY, { memberId: member_id })
          : navigation.backTo(PAYMENT_HISTORY.MAIN),
    },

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
