import { isRefusal } from '@/services/isRefusal';
import { packageService } from '@/services/packageService';
import type { ApiResult } from '@/services/types/core';
import type { PackageCheckout, PackageCheckoutBody, PackageOrder } from '@/services/types/package';
import { readDate } from '@/utils/date';
import { serverNow } from '@/utils/serverTime';
import { isUnpaid } from './shop';

type Id = PackageOrder['id'];

/**
 * What the carts of this session have become, until the money has come: whoever returns to a cart pays its order and
 * makes no second one. A cart without a number got no answer; its order may exist all the same.
 */
export const cartOrders = new Map<string, Id | undefined>();

/** The person has seen that the order is paid: the same cart is now another purchase. */
export const forgetOrder = (id: Id): void => {
  for (const [cart, order] of cartOrders) if (order === id) cartOrders.delete(cart);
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

  const order = async () => {
    cartOrders.set(cart, undefined);
    const reply = await packageService.CHECKOUT_PACKAGE(patientId, body);
    if (isRefusal(reply)) cartOrders.delete(cart);
    else if (reply.success) cartOrders.set(cart, reply.data?.id);
    return reply;
  };

  let id = repaid ?? cartOrders.get(cart);
  if (id === undefined && cartOrders.has(cart)) {
    const orders = await packageService.GET_HISTORY_PACKAGES({ account_key, force: true });
    if (!orders.success) return orders;
    id = orders.data?.find((one) => isOpen(one) && isOf(one, patientId, body.packages))?.id;
    if (id !== undefined) cartOrders.set(cart, id);
  }
  if (id === undefined) return order();

  // The money of an earlier attempt may have come since.
  const found = await packageService.GET_ORDER_BY_ID(patientId, id);
  if (!found.success) return found;
  const isOver = found.data.status?.key === 'payment_cancelled' || (isUnpaid(found.data) && !isOpen(found.data));
  if (repaid === undefined && isOver) return order();
  if (!isUnpaid(found.data)) return { success: true, data: { id, settled: found.data } };
  const reply = await packageService.PATCH_CHECKOUT_PACKAGE(patientId, id, { ...body, is_repay: true });
  return reply.success ? { ...reply, data: { ...reply.data, id } } : reply;
};
