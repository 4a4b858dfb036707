import { useCallback, useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useRequest } from '@/hooks/useRequest';
import { isChosen, useBooking } from '@/screens/shared/appointments/booking';
import { packageService } from '@/services/packageService';
import type { PackageOrder } from '@/services/types/package';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { Event } from '@/utils/Event';
import { currencyFormat } from '@/utils/format';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { totalOf } from '@/utils/packages';
import { tellPayment } from '../tellPayment';
import { dueOfOrder } from './placeOrder';
import { isPaid, isUnpaid } from './shop';
import { useHospitals } from './useBuyer';
import { useOrderPolling } from './useOrderPolling';

const { APPOINTMENT_STACK, HOME_STACK, MYPROFILE_STACK, TAB_STACK } = ROUTER_PATH;

/** Opens and closes with the events of the same name, too. */
const useCancelSheet = () => {
  const sheetRef = useRef<SheetHandle>(null);
  const open = useCallback(() => sheetRef.current?.present(), []);
  const close = useCallback(() => sheetRef.current?.close(), []);
  useEffect(() => {
    Event.on('OPEN_CANCELORDER_BOTTOMSHEET', open);
    Event.on('CLOSE_CANCELORDER_BOTTOMSHEET', close);
    return () => {
      Event.off('OPEN_CANCELORDER_BOTTOMSHEET', open);
      Event.off('CLOSE_CANCELORDER_BOTTOMSHEET', close);
    };
  }, [open, close]);
  return { sheetRef, open, close };
};

/** An answer from before the payment may come after it. */
const newestOf = (...orders: (PackageOrder | undefined)[]): PackageOrder | undefined =>
  orders.reduce((before, next) => (!next || (isPaid(before) && isUnpaid(next)) ? before : next));

/** The order that the route names. While it waits for its money, polling goes on. */
const useOrder = () => {
  const { orderId, patientId, detailsOrderItem } = useParams<'PurchaseOrder'>();
  const isNamed = patientId !== undefined && orderId !== undefined;
  const { data, hasFailed, reload, refresh } = useLoad(
    packageService.GET_ORDER_BY_ID,
    isNamed && [patientId, orderId],
    {
      covers: true,
      name: 'getCheckOrderById',
    },
  );
  const known = data ?? detailsOrderItem;
  const due =
    known && isNamed ? dueOfOrder(orderId, { patientId, seller: known.account, total: known.total_price }) : undefined;
  // Whoever has left the payment page too early sees the money arrive.
  const { record } = useOrderPolling(due, false, refresh);
  const order = newestOf(detailsOrderItem, record, data);

  // Whoever may have paid comes back to see that.
  useOnReturn(isUnpaid(order) ? reload : refresh, refresh);

  const id = due?.id;
  useEffect(() => {
    if (!id || orderId === undefined || !isPaid(order)) return;
    tellPayment({ what: 'answered', id, payment: orderId, result: 'paid', record: order });
  }, [id, orderId, order]);

  return {
    order,
    isWaiting: order?.status?.key === 'payment_pending',
    hasFailed: hasFailed || !isNamed,
    getCheckOrderById: reload,
  };
};

export const usePurchaseOrder = () => {
  const params = useParams<'PurchaseOrder'>();
  const { orderId, patientId, detailsOrderItem, fromHistory } = params;
  const navigation = useAppNavigation();
  const hospitals = useHospitals();
  const dispatch = useAppDispatch();
  const { begin } = useBooking();
  const request = useRequest();
  const cancelSheet = useCancelSheet();
  const { order, isWaiting, hasFailed, getCheckOrderById } = useOrder();

  return {
    title: params.nameTitle,
    order,
    hasFailed,
    cancelSheet,
    retry: getCheckOrderById,
    hasHomeLink: !fromHistory,
    /** The person has just been at the payment page, and may have paid there. */
    isUnsure: !fromHistory && isWaiting,
    goHome: () => navigation.reset(TAB_STACK),
    back: () => (detailsOrderItem ? navigation.reset(TAB_STACK) : navigation.goBack()),

    rePay: () => {
      if (!order) return;
      const package_items = (order.details ?? []).flatMap(({ item_info, qty }) =>
        item_info ? [{ ...item_info, qty: qty ?? 1 }] : [],
      );
      navigation.navigate(HOME_STACK.PACKAGE.CHECKOUT_CART, {
        itemSelected: {
          id: order.id,
          // The order's own amount is what will be charged.
          sumTotal: currencyFormat(order.total_price, 2) ?? currencyFormat(totalOf(package_items), 2) ?? '-',
          package_items,
          is_repay: true,
          patientId,
        },
      });
    },

    handleCancelOrder: async () => {
      if (patientId === undefined || orderId === undefined) return;
      // The money may have come while the question stood there.
      if (!isUnpaid(order)) return cancelSheet.close();
      const reply = await request(() => packageService.DELETE_CANCEL_ORDER_PACKAGE_BY_ID(patientId, orderId), {
        unsure: 'app.unsure.cancelled',
        done: { title: 'app.done.orderCancelled' },
      });
      cancelSheet.close();
      // It may have been paid meanwhile.
      if (!reply?.success) return getCheckOrderById();
      tellPayment({ what: 'refused', id: dueOfOrder(orderId, { patientId }).id, payment: orderId });
      navigation.navigate(MYPROFILE_STACK.HISTORY_PACKAGE, { cancelled: orderId });
    },

    navigationAppointmentAfterBoughtPackage: () => {
      if (!order) return;
      const clinic = order.details?.[0]?.item_info?.clinic;
      const seller = order.account?.key;
      const hospital = hospitals.find(({ key, patient }) =>
        seller ? key === seller : `${patient?.id}` === `${patientId}`,
      );
      if (!hospital) {
        dispatch(tellFailure());
        return;
      }
      begin({
        item_1: 'appointment-me',
        item_2: { ...hospital, check: true },
        item_3: {
          id: 0,
          title: 'appointment.step3.menu.appointmentAtHospital',
          value: 'appointment-hospital',
          icon: 30,
          disabled: false,
          check: true,
        },
        item_4: 'SELFPAY',
        ...(isChosen(clinic) && { choiceItem5: 'clinic', item_5: clinic }),
        order_package_id: order.id,
      });
      navigation.navigate(isChosen(clinic) ? APPOINTMENT_STACK.STEP_7 : APPOINTMENT_STACK.STEP_5);
    },
  };
};
