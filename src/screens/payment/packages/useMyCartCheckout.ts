import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { translate } from '@/lang';
import { packageService } from '@/services/packageService';
import type { PackageOrder } from '@/services/types/package';
import type { PaymentOption } from '@/services/types/payment';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { usePaymentOptions } from '../PaymentCheckOut/usePaymentOptions';
import type { Purchase } from './params';
import { dueOfOrder, placeOrder } from './placeOrder';
import { hasFailed, repriced } from './shop';
import { useHospitals } from './useBuyer';
import { useOrderPolling } from './useOrderPolling';

const { CHECKOUT_CART, PURCHASE_ORDER, RESULT_CHECKOUT } = ROUTER_PATH.HOME_STACK.PACKAGE;

const ORDERED = { title: 'app.done.ordered', des: 'app.done.orderedDetail' };

const NEEDS_EMAIL = ['PATIENT_INFORMATION_EMPTY', 'PATIENT_INFORMATION_IS_EMPTY'];

export const useMyCartCheckout = () => {
  const { itemSelected } = useParams<'MyCartCheckout'>();
  const hospitals = useHospitals();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const options = usePaymentOptions();

  const [chosen, choose] = useState<PaymentOption>();
  const [pageAddress, setPageAddress] = useState('');
  const [orderId, setOrderId] = useState<PackageOrder['id']>();

  const patientId = itemSelected?.patientId;
  const seller = hospitals.find(({ patient }) => patient?.id === patientId);
  const rows = itemSelected?.package_items ?? [];

  // Nothing to go back to: what has been paid must not be paid again.
  const showOrder = (order: PackageOrder) =>
    navigation.reset(PURCHASE_ORDER, {
      nameTitle: 'historyPackage.orderSummary',
      orderId: order.id,
      patientId,
      detailsOrderItem: order,
      fromHistory: false,
    });

  const buyer = patientId !== undefined && { patientId, seller, total: itemSelected?.sumTotal };
  const due = buyer && pageAddress && orderId !== undefined ? dueOfOrder(orderId, buyer) : undefined;
  const { hearPage } = useOrderPolling(due, true, (order) => {
    setPageAddress('');
    if (!hasFailed(order)) return showOrder(order);
    navigation.navigate(RESULT_CHECKOUT, { type: 'error' });
  });

  const refuse = (code = '') => {
    if (!NEEDS_EMAIL.includes(code)) return dispatch(tellFailure());
    // Whoever has saved it there comes back here.
    const isGoBack = () => navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.PROFILE_EDIT, { type: 'email' });
    return dispatch(tellFailure({ title: translate('app.payment.needsEmail'), isGoBack }));
  };

  const postCheckOutPackage = async () => {
    if (!chosen || !buyer || !itemSelected) return;
    const { id: ofWhat, is_repay } = itemSelected;
    const packages = rows.map(({ id, qty = 1 }) => ({ item_id: id, qty }));
    const body = { payment_option_key: chosen.key, packages };
    let corrected: Purchase | undefined;
    const order = async (): ReturnType<typeof placeOrder> => {
      if (is_repay) return placeOrder(buyer, body, ofWhat);
      const offer = await packageService.GET_PACKAGE_BY_ID(ofWhat);
      corrected = offer.success ? repriced(itemSelected, offer.data) : undefined;
      return corrected ? { success: false } : placeOrder(buyer, body);
    };
    const reply = await request(order, { silent: true, unsure: 'app.unsure.ordered', done: ORDERED });
    if (!reply) return;
    if (corrected) {
      navigation.replace(CHECKOUT_CART, { itemSelected: corrected });
      return dispatch(tellFailure({ title: 'app.payment.corrected', description: 'app.payment.correctedDetail' }));
    }
    if (!reply.success) return refuse(reply.data?.error_code);
    const { id, redirect_url, settled } = reply.data ?? {};
    if (settled) return showOrder(settled);
    // Without its number nobody could see whether the order has been paid.
    if (id === undefined || !redirect_url) return refuse();
    setOrderId(id);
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
    hearPage,
    /** The order stands, paid or not: the person sees how. */
    leavePage: () => {
      // The page may still take a press while it closes.
      if (!pageAddress || orderId === undefined) return;
      setPageAddress('');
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
