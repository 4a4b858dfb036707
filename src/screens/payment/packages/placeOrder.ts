import { doOnce, isThere } from '@/services/doOnce';
import { packageService } from '@/services/packageService';
import { ofSession } from '@/services/session';
import type { ApiResult } from '@/services/types/core';
import type { PackageCheckout, PackageCheckoutBody, PackageOrder } from '@/services/types/package';
import { readDate } from '@/utils/date';
import { serverNow } from '@/utils/serverTime';
import { isUnpaid } from './shop';

type Id = PackageOrder['id'];

const GONE = 404;

/** What carts have become, until the money has come: whoever returns to one pays its order and makes no second one. */
const cartOrders = ofSession(() => new Map<string, Id>());

/** The person has seen that the order is paid: the same cart is now another purchase. */
export const forgetOrder = (id: Id): void => {
  const orders = cartOrders();
  for (const [cart, order] of orders) if (order === id) orders.delete(cart);
};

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

interface Buyer {
  patientId: Id;
  /** The hospital that sells. */
  account_key?: string;
  /** An order that the person pays again. */
  repaid?: Id;
}

/** Answers with the order and the page on which it is paid, or with an order that takes no money any more. */
export const placeOrder = async (
  { patientId, account_key, repaid }: Buyer,
  body: PackageCheckoutBody,
): Promise<ApiResult<PackageCheckout & { settled?: PackageOrder }>> => {
  const cart = JSON.stringify([patientId, body.packages]);
  const orders = cartOrders();

  const order = async () => {
    const reply = await doOnce<PackageCheckout>({
      of: ['order', cart],
      send: () => packageService.CHECKOUT_PACKAGE(patientId, body),
      look: isThere(
        () => packageService.GET_HISTORY_PACKAGES({ account_key, force: true }),
        (one) => isOpen(one) && isOf(one, patientId, body.packages),
      ),
    });
    if (reply.success && reply.data.id !== undefined) orders.set(cart, reply.data.id);
    return reply;
  };

  let id = repaid ?? orders.get(cart);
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
  if (repaid === undefined && !found.success && found.status === GONE) return order();
  if (!found.success) return found;
  const isOver = found.data.status?.key === 'payment_cancelled' || (isUnpaid(found.data) && !isOpen(found.data));
  if (repaid === undefined && isOver) return order();
  if (!isUnpaid(found.data)) return { success: true, data: { id, settled: found.data } };
  const reply = await packageService.PATCH_CHECKOUT_PACKAGE(patientId, id, { ...body, is_repay: true });
  return reply.success ? { ...reply, data: { ...reply.data, id } } : reply;
};
