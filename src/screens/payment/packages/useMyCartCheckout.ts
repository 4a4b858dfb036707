import { useEffect, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useText } from '@/lang';
import { packageService } from '@/services/packageService';
import type { ApiFailure, ApiResult } from '@/services/types/core';
import type { PackageCheckout, PackageCheckoutBody, PackageOrder } from '@/services/types/package';
import type { PaymentOption } from '@/services/types/payment';
import { useAppDispatch, useAppSelector } from '@/store';
import { setModalErrorText } from '@/store/modal';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useRequest } from '@/utils/useRequest';
import { usePaymentOptions } from '../PaymentCheckOut/usePaymentOptions';
import { hasFailed, isPaid } from './shop';
import { useOrderPolling } from './useOrderPolling';

const { PURCHASE_ORDER, RESULT_CHECKOUT } = ROUTER_PATH.HOME_STACK.PACKAGE;

/** A page that never finishes loading, or that a browser lets no script into, says nothing. */
const SILENT_PAGE_MS = 12_000;

const OWN_TEXTS = {
  th: {
    noEmail: 'กรุณากรอกอีเมลล์เพื่อการใช้งาน',
    noAnswer: 'ยังไม่ทราบผลการสั่งซื้อ กรุณาตรวจสอบประวัติการสั่งแพ็กเกจก่อนสั่งซื้ออีกครั้ง',
  },
  en: {
    noEmail: 'Please add your e-mail address',
    noAnswer:
      'We don’t know yet whether you have ordered. Please look at your purchase history before you order again.',
  },
};

const NEEDS_EMAIL = ['PATIENT_INFORMATION_EMPTY', 'PATIENT_INFORMATION_IS_EMPTY'];

export const useMyCartCheckout = () => {
  const { itemSelected } = useParams<'MyCartCheckout'>();
  const { language } = useText();
  const hospital = useAppSelector(selectCurrentHospital);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const options = usePaymentOptions();

  const [chosen, choose] = useState<PaymentOption>();
  const [pageAddress, setPageAddress] = useState('');
  const [isPolling, setPolling] = useState(false);
  /** An order that waits for its money is paid, however often that takes; a second one is never made of the same cart. */
  const [orderId, setOrderId] = useState(itemSelected?.is_repay && itemSelected.id);

  const patientId = itemSelected?.patientId ?? (hospital ? hospital.patient?.id : undefined);
  const rows = itemSelected?.package_items ?? [];

  const closePage = () => {
    setPageAddress('');
    setPolling(false);
  };

  const showOrder = (order: PackageOrder) =>
    // Nothing to go back to: what has been paid must not be paid again.
    navigation.reset(PURCHASE_ORDER, {
      nameTitle: 'historyPackage.orderSummary',
      orderId: order.id,
      patientId,
      detailsOrderItem: order,
      fromHistory: false,
    });

  useOrderPolling(isPolling, { patientId, orderId }, (order) => {
    closePage();
    if (!hasFailed(order)) return showOrder(order);
    if (order.status?.key === 'payment_cancelled') setOrderId(undefined);
    navigation.navigate(RESULT_CHECKOUT, { type: 'error' });
  });

  useEffect(() => {
    if (!pageAddress) return undefined;
    const timer = setTimeout(() => setPolling(true), SILENT_PAGE_MS);
    return () => clearTimeout(timer);
  }, [pageAddress]);

  const tellFailure = ({ data, status }: ApiFailure) => {
    const own = OWN_TEXTS[language];
    const isUnknown = status === undefined && orderId === undefined;
    dispatch(
      setModalErrorText({
        isOpen: true,
        title: NEEDS_EMAIL.includes(data?.error_code ?? '') ? own.noEmail : 'common.error.exception',
        description: isUnknown ? own.noAnswer : 'common.error.tryAgain',
      }),
    );
  };

  const postCheckOutPackage = async () => {
    if (!chosen || patientId === undefined) return;
    const body: PackageCheckoutBody = {
      payment_option_key: chosen.key,
      packages: rows.map(({ id, qty = 1 }) => ({ item_id: id, qty })),
    };
    let paid: PackageOrder | undefined;

    const send = async (): Promise<ApiResult<PackageCheckout>> => {
      if (orderId === undefined) return packageService.CHECKOUT_PACKAGE(patientId, body);
      // The money of an earlier attempt may have come since.
      const order = await packageService.GET_ORDER_BY_ID(patientId, orderId);
      if (!order.success) return order;
      if (isPaid(order.data)) paid = order.data;
      return paid
        ? { success: true, data: {} }
        : packageService.PATCH_CHECKOUT_PACKAGE(patientId, orderId, { ...body, is_repay: true });
    };

    const reply = await request(send, { silent: true });
    if (!reply) return;
    if (!reply.success) return tellFailure(reply);
    if (paid) return showOrder(paid);
    const { id, redirect_url } = reply.data ?? {};
    if (id !== undefined) setOrderId(id);
    if (!redirect_url) return tellFailure({ success: false, status: 200 });
    choose(undefined);
    setPageAddress(redirect_url);
  };

  return {
    options,
    chosen,
    choose,
    sumTotal: itemSelected?.sumTotal ?? '-',
    canBuy: !!chosen && rows.length > 0 && patientId !== undefined,
    postCheckOutPackage,

    pageAddress,
    hearPage: () => setPolling(true),
    /** The order stands, paid or not: the person sees how. */
    leavePage: () => {
      closePage();
      if (orderId === undefined) return;
      // Neither the cart nor the checkout may make a second order of it.
      if (!itemSelected?.is_repay) navigation.pop(2);
      navigation.navigate(PURCHASE_ORDER, {
        nameTitle: 'historyPackage.orderSummary',
        orderId,
        patientId,
        fromHistory: false,
      });
    },
  };
};
