/*
 * Sells health packages: it lists and likes them, takes orders, and lets an order be paid again or
 * cancelled. sales holds the orders of everyone in the world, starting with the drafts of
 * ordersOf, and checkout adds to it. Prepared and new orders both go through orderOf, which works
 * out prices and dates. The checkout reply sends the buyer to a payment page, and settleOrder
 * records the outcome of that payment on the stored order.
 */
import type { Package, PackageCheckout, PackageItem, PackageOrder, PackageOrderStatus } from '@/services/types/package';
import { hospitalOf } from '../data/hospitals';
import { statusOf } from '../data/invoices';
import { type OrderDraft, ordersOf } from '../data/orders';
import { clinicOf, packages as all, suggested } from '../data/packages';
import { found, holds, ok, paged, Refusal, type Routes, type SignedInCall } from '../routes';
import { day } from '../time';
import { kept, personNamed, type Person, type World } from '../world';
import { mark, withMark } from './content';
import { ownRecord } from './patients';

const HOUR = 3_600_000;

interface Sold {
  owner: Person;
  order: PackageOrder;
}

/**
 * Ids are compared as text, since they come from request bodies as well as from drafts. The offer
 * is returned with the item because the hospital and the titles belong to the offer.
 */
const packageWith = (itemId: unknown): [offer: Package, item: PackageItem] | undefined => {
  for (const offer of all) {
    const item = offer.package_items?.find(({ id }) => String(id) === String(itemId));
    if (item) return [offer, item];
  }
  return undefined;
};

/**
 * A sale price that is missing, zero or not a number falls back to the regular price.
 */
const priceOf = ({ sale_price, regular_price }: PackageItem): number => Number(sale_price) || Number(regular_price);

/**
 * Builds the order without storing it. Number 1 gives id 60001 and order_id PK26000001. A draft
 * that is already paid gets a paid_at three minutes after created_at, and expired_at is a day
 * after it. Two of an item with a sale price of 900 add 1800 to total_price.
 */
const orderOf = (world: World, owner: Person, draft: OrderDraft, number: number): Sold => {
  const record = found(world.records.find(({ id }) => id === draft.record));
  const lines = draft.lines.map(({ item, qty }) => {
    const [offer, option] = found(packageWith(item), 'PACKAGE_ITEM_NOT_FOUND');
    return { offer, option, qty };
  });
  return {
    owner,
    order: {
      id: 60_000 + number,
      order_id: `PK${String(26_000_000 + number)}`,
      status: statusOf(draft.status),
      created_at: draft.created_at,
      paid_at: draft.status === 'paid' ? new Date(Date.parse(draft.created_at) + 180_000).toISOString() : null,
      expired_at: new Date(Date.parse(draft.created_at) + 24 * HOUR).toISOString(),
      total_price: lines.reduce((sum, { option, qty }) => sum + priceOf(option) * qty, 0),
      account: hospitalOf(record.hospital),
      patient: { id: record.id, hn: record.hn },
      user: { profile: owner.profile },
      details: lines.map(({ offer, option, qty }) => ({
        qty,
        item_info: {
          ...option,
          use_end_at: day(180),
          clinic: clinicOf(offer.id),
          package: {
            id: offer.id,
            title_th: offer.title_th,
            title_en: offer.title_en,
            purchase_end_date: offer.purchase_end_date,
          },
        },
      })),
    },
  };
};

/**
 * The numbers run on across all owners, so reordering the entries of ordersOf changes the order
 * ids.
 */
const sales = kept((world: World) =>
  Object.entries(ordersOf)
    .flatMap(([name, drafts]) => drafts().map((draft) => ({ owner: personNamed(world, name), draft })))
    .map(({ owner, draft }, index) => orderOf(world, owner, draft, index + 1)),
);

/**
 * Owner, order and patient must all match the path; otherwise the answer is the same
 * ORDER_NOT_FOUND, whichever of them is wrong. The owner is compared as an object, so sales must
 * hold the very person of the call.
 */
const ownOrder = ({ world, person, params }: SignedInCall): PackageOrder =>
  found(
    sales(world).find(
      ({ owner, order }) =>
        owner === person && String(order.id) === params.orderId && String(order.patient?.id) === params.patientId,
    ),
    'ORDER_NOT_FOUND',
  ).order;

/**
 * An open order can still be paid or cancelled. A failed payment leaves it open, so the buyer may
 * try again.
 */
const isOpen = ({ status }: PackageOrder): boolean =>
  status?.key === 'payment_pending' || status?.key === 'payment_failed';

export const orderNamed = (world: World, id: string): PackageOrder | undefined =>
  sales(world).find(({ order }) => String(order.id) === id)?.order;

/** What the page of the payment provider reports to the hospital. An order is paid once. */
export const settleOrder = (
  world: World,
  id: string,
  status: Extract<PackageOrderStatus, 'paid' | 'payment_failed'>,
): void => {
  const order = found(orderNamed(world, id));
  // A repeated report is ignored, so paid_at keeps its first value and a late failure cannot undo
  // a payment. After 'payment_failed', a later 'paid' still counts.
  if (!isOpen(order)) return;
  order.status = statusOf(status);
  if (status === 'paid') order.paid_at = new Date().toISOString();
};

/**
 * Throws before anything is changed, so callers run it ahead of storing or updating the order.
 */
const askForPayment = ({ body, person }: SignedInCall, { id }: PackageOrder) => {
  if (!body.payment_option_key) throw new Refusal(400, 'PAYMENT_OPTION_REQUIRED');
  if (!person.profile?.email) throw new Refusal(400, 'PATIENT_INFORMATION_IS_EMPTY');
  return ok<PackageCheckout>({ id, redirect_url: `sandbox://pages/shop?order=${id}` });
};

/**
 * The package list shows suggested offers only, while checkout looks through all of them. The
 * order list needs account_key: without it, no order that has an account matches. Its sort works
 * on a new array and leaves sales in order of number.
 */
export const packages: Routes = {
  'PATCH /user-api/packages/{packageId}': ({ world, person, params, body }) =>
    ok({ me: { like_at: mark(world, person, 'package', params.packageId, body.like_at) } }),
  'GET /user-api/users/me/packages': (call) =>
    paged<Package>(
      all
        .filter(
          ({ id, account, title_th, title_en }) =>
            suggested.has(Number(id)) &&
            (!call.query.account_key || account?.key === call.query.account_key) &&
            holds(call.query.keyword, title_th, title_en),
        )
        .map((item) => withMark(call, 'package', item)),
      call.query,
    ),
  'GET /user-api/users/me/packages/orders': ({ world, person, query }) =>
    ok<PackageOrder[]>(
      sales(world)
        .filter(({ owner, order }) => owner === person && order.account?.key === query.account_key)
        .map(({ order }) => order)
        .sort((a, b) => Date.parse(b.created_at!) - Date.parse(a.created_at!)),
    ),

  'POST /user-api/patients/{patientId}/packages/checkout': (call) => {
    const { world, person, params, body } = call;
    const record = ownRecord(world, person, params.patientId);
    const lines = (body.packages ?? []) as { item_id: unknown; qty: number }[];
    // A quantity sent as text, such as "2", fails isInteger. The package must belong to the
    // hospital of the patient's record, because the order takes its account from that record.
    const isGood = ({ item_id, qty }: (typeof lines)[number]) =>
      Number.isInteger(qty) && qty >= 1 && qty <= 10 && packageWith(item_id)?.[0].account?.key === record.hospital;
    // every is true for an empty array, so an empty basket needs its own check.
    if (!lines.length || !lines.every(isGood)) throw new Refusal(400, 'PACKAGE_INVALID');
    const draft: OrderDraft = {
      record: record.id,
      status: 'payment_pending',
      created_at: new Date().toISOString(),
      lines: lines.map(({ item_id, qty }) => ({ item: Number(item_id), qty })),
    };
    // Cancelled orders stay in sales, so its length plus one is a number not yet used.
    const sold = orderOf(world, person, draft, sales(world).length + 1);
    // A refusal here leaves no order behind, because the push comes after it.
    const reply = askForPayment(call, sold.order);
    sales(world).push(sold);
    return reply;
  },
  'GET /user-api/patients/{patientId}/packages/checkorder/{orderId}': (call) => ok<PackageOrder>(ownOrder(call)),
  'PATCH /user-api/patients/{patientId}/packages/checkorder/{orderId}': (call) => {
    const order = ownOrder(call);
    if (!call.body.is_repay || !isOpen(order)) throw new Refusal(400, 'ORDER_CANNOT_BE_PAID');
    // Asked before the status changes, so an order whose payment failed stays 'payment_failed'
    // when the request is refused.
    const reply = askForPayment(call, order);
    order.status = statusOf('payment_pending');
    return reply;
  },
  'DELETE /user-api/patients/{patientId}/packages/checkorder/{orderId}': (call) => {
    const order = ownOrder(call);
    if (!isOpen(order)) throw new Refusal(400, 'ORDER_CANNOT_BE_CANCELLED');
    // The order is kept and still appears in the buyer's list, now as cancelled.
    order.status = statusOf('payment_cancelled');
    return ok({});
  },
};
