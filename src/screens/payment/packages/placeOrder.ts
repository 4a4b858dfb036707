import { doOnce, isThere } from '@/services/doOnce';
import { isRefusal } from '@/services/isRefusal';
import { packageService } from '@/services/packageService';
import type { ApiResult, HospitalAccount } from '@/services/types/core';
import type { PackageCheckout, PackageCheckoutBody, PackageOrder } from '@/services/types/package';
import type { Amount } from '@/services/types/payment';
import { store } from '@/store';
import { type Due, orderOfCart } from '@/store/dues';
import { readDate } from '@/utils/date';
import { serverNow } from '@/utils/serverTime';
import { beginKept, resumePayments } from '../tellPayment';
import { isUnpaid } from './shop';

type Id = PackageOrder['id'];

const GONE = 404;

export interface Buyer {
  patientId: Id;
  /** The hospital that sells. */
  seller?: HospitalAccount | null;
  total?: Amount | null;
}

/** An order as one tells it from others that are to be paid. */
export const dueOfOrder = (id: Id, { patientId, seller, total }: Buyer): Due => ({
  id: `order ${id}`,
  account: seller,
  total_net_amt: total,
  order: { id, patientId },
});

const isOpen = (order: PackageOrder): boolean => {
  const end = readDate(order.expired_at);
  return isUnpaid(order) && !(end && end.valueOf() < serverNow());
};

const isOf = (order: PackageOrder, patientId: Id, packages: PackageCheckoutBody['packages']): boolean =>
  `${order.patient?.id}` === `${patientId}` &&
  order.details?.length === packages.length &&
  packages.every(({ item_id, qty }) =>
    order.details?.some((line) => `${line.item_info?.id}` === `${item_id}` && (line.qty ?? 1) === qty),
  );

/** Answers with the order and the page on which it is paid, or with an order that takes no money any more. */
export const placeOrder = async (
  buyer: Buyer,
  body: PackageCheckoutBody,
  /** An order that the person pays again. */
  repaid?: Id,
): Promise<ApiResult<PackageCheckout & { settled?: PackageOrder }>> => {
  const { patientId, seller, total } = buyer;
  // At another price it is another order: the earlier one would still cost what it did.
  const cart = JSON.stringify([patientId, body.packages, total]);
  // The app may have ended since the order was made.
  await resumePayments();

  const order = async () => {
    const reply = await doOnce<PackageCheckout>({
      of: ['order', cart],
      send: () => packageService.CHECKOUT_PACKAGE(patientId, body),
      look: isThere(
        () => packageService.GET_HISTORY_PACKAGES({ account_key: seller?.key, force: true }),
        (one) => isOpen(one) && isOf(one, patientId, body.packages),
      ),
    });
    const made = reply.success ? reply.data.id : undefined;
    if (made !== undefined) await beginKept(dueOfOrder(made, buyer), { id: made, request: cart });
    return reply;
  };

  let id = repaid ?? orderOfCart(store.getState(), cart);
  if (id === undefined) {
    const made = await order();
    // One that was found has no page yet on which it is paid.
    if (!made.success || made.data.redirect_url) return made;
    id = made.data.id;
  }
  if (id === undefined) return { success: false };

  // The money of an earlier attempt may have come since.
  const found = await packageService.GET_ORDER_BY_ID(patientId, id);
  // Some hospitals keep no order that has been cancelled.
  if (repaid === undefined && !found.success && found.status === GONE && isRefusal(found)) return order();
  if (!found.success) return found;
  const isOver = found.data.status?.key === 'payment_cancelled' || (isUnpaid(found.data) && !isOpen(found.data));
  if (repaid === undefined && isOver) return order();
  if (!isUnpaid(found.data)) return { success: true, data: { id, settled: found.data } };
  const reply = await packageService.PATCH_CHECKOUT_PACKAGE(patientId, id, { ...body, is_repay: true });
  return reply.success ? { ...reply, data: { ...reply.data, id } } : reply;
};
