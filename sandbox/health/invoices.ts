/*
 * Keeps each person's hospital bills and takes them from unpaid to paid. Bills are built from
 * drafts once per world and then changed in place; started payments are kept beside them and point
 * at the same bill objects, so a settled payment shows at once in the invoice routes. A payment
 * begins with the POST route, which hands out a page address or a QR picture, and ends in settle,
 * which the bank or wallet side calls. Paying at the desk skips the payment list and goes straight
 * to enterMoney.
 */
import { Resvg } from '@resvg/resvg-js';
import type { Id } from '@/services/types/core';
import type { Invoice, Payment, PaymentOption, ReceiptRequest } from '@/services/types/payment';
import { hospitalOf } from '../data/hospitals';
import { type BillDraft, billsOf, statusOf } from '../data/invoices';
import { found, ok, paged, Refusal, type Routes, type SignedInCall } from '../routes';
import { dayOf } from '../time';
import { kept, personNamed, type Person, type World } from '../world';
import { memberDetail } from './family';
import { invoicePaid, medicineReceived } from './navigations';

const MINUTE = 60_000;
/**
 * In minutes, counted from the creation of the invoice. The app receives the same number as its
 * countdown, and isOpen enforces it.
 */
const PAY_WINDOW = 180;
const PAYMENT_VALID = 15;

/**
 * The invoice object is shared with the payments started for it, so it must be changed and not
 * replaced. An empty receipt means that none has been requested.
 */
interface Bill {
  owner: Person;
  member_id?: Id | null;
  invoice: Invoice;
  receipt: ReceiptRequest;
}

interface StartedPayment extends Payment {
  bill: Bill;
  method: string;
  expired_at: string;
}

/**
 * Id 1234 becomes RC00001234; an id longer than eight digits is kept whole.
 */
const receiptNumber = (id: Invoice['id']): string => `RC${String(id).padStart(8, '0')}`;

const billOf = (world: World, owner: Person, { id, record, created_at, status, charges, more }: BillDraft) => {
  const patient = found(world.records.find((one) => one.id === record));
  // Number() keeps the sum arithmetic where an amount is held as text, since adding strings would
  // join them.
  const total = (field: 'charge_amt' | 'discount_amt' | 'net_amt') =>
    charges.reduce((all, group) => all + Number(group[field]), 0);
  const totals = {
    total_from_amt: total('charge_amt'),
    total_discount_amt: total('discount_amt'),
    total_net_amt: total('net_amt'),
  };
  const isPaid = status === 'paid';
  // The spread order decides who wins: at the top level the draft's extra fields can override the
  // computed totals, while inside detail the computed totals come last and override the draft.
  const invoice: Invoice = {
    id,
    created_at,
    account: hospitalOf(patient.hospital),
    account_key: patient.hospital,
    payment_status: statusOf(status ?? 'payment_pending'),
    payment: isPaid
      ? {
          payment_option_key: 'credit_card',
          paid_at: created_at,
          source: { card_masking: '4111 11XX XXXX 1111' },
          user: { profile: owner.profile },
        }
      : null,
    receipt_no: isPaid ? receiptNumber(id) : null,
    patient_info: {
      id: patient.id,
      hn: patient.hn,
      firstname: patient.firstname,
      lastname: patient.lastname,
      firstname_en: patient.firstname_en,
      lastname_en: patient.lastname_en,
    },
    visit_date: dayOf(Date.parse(created_at)),
    type: 'opd',
    vn_an: `O${String(id).slice(-4)}`,
    is_medicine: false,
    payment_countdown_minute: PAY_WINDOW,
    has_printed: id % 2 === 0,
    ...totals,
    ...more,
    detail: { ...more?.detail, detail_desc_list: charges, ...totals },
  };
  // The member_id decides where the bill is listed: without one it belongs to the person's own
  // invoices, with one to that family member's.
  return { owner, member_id: memberDetail(world, owner, record).member_id, invoice, receipt: {} };
};

/**
 * Routes change these bills and append to these payments, so they rely on getting the same object
 * back for the same world.
 */
export const billing = kept((world: World) => ({
  bills: Object.entries(billsOf).flatMap(([name, drafts]): Bill[] =>
    drafts().map((draft) => billOf(world, personNamed(world, name), draft)),
  ),
  payments: [] as StartedPayment[],
}));

/**
 * A declined payment leaves the bill open for another try. A bill created at 10:00 can be paid
 * until just before 13:00. Without a creation time the date is NaN, the comparison is false and
 * the bill is closed.
 */
const isOpen = ({ created_at, payment_status }: Invoice): boolean =>
  ['payment_pending', 'payment_failed'].includes(payment_status?.key ?? '') &&
  Date.now() < Date.parse(created_at ?? '') + PAY_WINDOW * MINUTE;

/**
 * Whether a bill can be paid depends on the clock, so it is worked out for each answer on a copy
 * and not stored.
 */
const shown = ({ invoice }: Bill): Invoice => ({ ...invoice, is_can_pay: isOpen(invoice) });

/**
 * Another person's bill gives the same INVOICE_NOT_FOUND as a number that does not exist.
 */
const ownBill = ({ world, person, params }: SignedInCall): Bill =>
  found(
    billing(world).bills.find(({ owner, invoice }) => owner === person && String(invoice.id) === params.invoiceId),
    'INVOICE_NOT_FOUND',
  );

const listed = (call: SignedInCall, isShown: (bill: Bill) => boolean) => {
  const isPending = ({ invoice }: Bill) => invoice.payment_status?.key === 'payment_pending';
  // A span of 24 hours back from now, not the calendar day.
  const isOfToday = ({ invoice }: Bill) => Date.now() - Date.parse(invoice.created_at ?? '') < 1440 * MINUTE;
  const { bills } = billing(call.world);
  // The period "today" holds pending bills of whatever age plus everything from the last 24 hours;
  // other values of period_type give the bills that are no longer pending. A bill paid an hour
  // after it was created therefore appears in both.
  const chosen = bills.filter(
    (bill) =>
      bill.owner === call.person &&
      isShown(bill) &&
      (call.query.period_type === 'today' ? isPending(bill) || isOfToday(bill) : !isPending(bill)),
  );
  return paged<Invoice>(chosen.map(shown), call.query);
};

const OPTIONS: Record<'sv' | 'bm', PaymentOption[]> = {
  sv: [
    { key: 'credit_card_embedded', endpoint: 'sandbox://pages/bank', pkey: 'pkey_sandbox' },
    { key: 'thai_qr' },
    { key: 'we_chat' },
    { key: 'alipay' },
  ],
  bm: [{ key: 'credit_card' }, { key: 'thai_qr' }],
};

interface Code {
  modules: { size: number; get(row: number, column: number): number };
}
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { create } = require('qrcode') as { create(text: string): Code };

/**
 * Draws the QR code as one SVG path with a unit square for each dark module, then renders it to a
 * PNG data address. With 21 modules a side, index 50 is row 2, column 8, drawn at M10 4.
 */
const codePicture = (text: string): string => {
  const { modules } = create(text);
  const dots = Array.from({ length: modules.size ** 2 }, (_, index) => {
    const [row, column] = [Math.floor(index / modules.size), index % modules.size];
    return modules.get(row, column) ? `M${column + 2} ${row + 2}h1v1h-1z` : '';
  }).join('');
  // Two empty modules on each side, matching the + 2 in the path, form the white margin. At 12
  // pixels a module, 21 modules give (21 + 4) * 12 = 300 pixels.
  const size = modules.size + 4;
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}">` +
    `<rect width="${size}" height="${size}" fill="#fff"/><path d="${dots}"/></svg>`;
  const png = new Resvg(svg, { fitTo: { mode: 'width', value: size * 12 } }).render().asPng();
  return `data:image/png;base64,${png.toString('base64')}`;
};

/**
 * Methods that continue on a page of their own. Those absent here, such as thai_qr, are paid by QR
 * code.
 */
const CONFIRMED_ON: Record<string, string> = {
  credit_card: 'sandbox://pages/bank/confirm',
  credit_card_embedded: 'sandbox://pages/bank/confirm',
  alipay: 'sandbox://pages/wallet',
};

/**
 * Leaves out the bill and the method, which are for internal use. The invoice status is read at
 * this moment, so an app that keeps asking sees it change to paid.
 */
const answerOf = ({ bill, method, ...payment }: StartedPayment): Payment => ({
  ...payment,
  invoice: { status: bill.invoice.payment_status },
});

const enterMoney = (world: World, { owner, invoice }: Bill, method: string, paid_at: string): void => {
  // Changed in place because the bill list and the payments hold this same object. The status is
  // written before invoicePaid is told of it.
  Object.assign(invoice, {
    payment_status: statusOf('paid'),
    receipt_no: receiptNumber(invoice.id),
    payment: {
      payment_option_key: method,
      paid_at,
      source: method.startsWith('credit') ? { card_masking: '4111 11XX XXXX 1111' } : null,
      user: { profile: owner.profile },
    },
  });
  invoicePaid(world, owner, invoice.id);
};

/** What the bank or the wallet reports to the hospital. */
export const settle = (world: World, paymentId: string, outcome: 'paid' | 'declined' | 'cancelled'): Payment => {
  const payment = found(billing(world).payments.find(({ id }) => String(id) === paymentId));
  // The first outcome stands: a repeated or later report returns the payment unchanged, so money
  // is not entered twice for it.
  if (payment.paid_at || payment.error_code) return payment;
  const { bill, method } = payment;
  if (outcome !== 'paid') {
    Object.assign(payment, { is_active: false, error_code: `PAYMENT_${outcome.toUpperCase()}` });
    // Only a decline marks the invoice as failed; a cancelled payment leaves its status as it was.
    if (outcome === 'declined') bill.invoice.payment_status = statusOf('payment_failed');
    return payment;
  }
  // The payment and its invoice get the same time, and paid_at also marks the payment as settled.
  payment.paid_at = new Date().toISOString();
  enterMoney(world, bill, method, payment.paid_at);
  return payment;
};

/** Somebody pays with a card at the hospital's desk, while the app is open. */
export const payAtDesk = (world: World, bill: Bill): void =>
  enterMoney(world, bill, 'credit_card', new Date().toISOString());

export const paymentNamed = (world: World, id: string): StartedPayment | undefined =>
  billing(world).payments.find((one) => String(one.id) === id);

export const invoices: Routes = {
  'GET /user-api/payment_options': ({ query }) =>
    ok<PaymentOption[]>(OPTIONS[query.account_key?.startsWith('bm') ? 'bm' : 'sv']),
  'GET /user-api/invoice_statuses': () => ok([]),
  'GET /user-api/request_receipt_types': () => ok([]),

  'GET /user-api/invoices': (call) => listed(call, ({ member_id }) => !member_id),
  'GET /user-api/patients/{patientId}/invoices': (call) =>
    listed(call, ({ member_id }) => String(member_id) === call.query.member_id),
  'GET /user-api/invoices/{invoiceId}': (call) => ok<Invoice>(shown(ownBill(call))),
  'PATCH /user-api/invoices/{invoiceId}': (call) => {
    const bill = ownBill(call);
    // The one field acted on here; others in the body are ignored. Looking the bill up first means
    // that medicineReceived runs only for a bill of the caller.
    if (call.body.is_receive_medicine) medicineReceived(call.world, call.person, call.params.invoiceId);
    return ok<Invoice>(shown(bill));
  },
  'GET /user-api/invoices/{invoiceId}/check': (call) => {
    if (!isOpen(ownBill(call).invoice)) throw new Refusal(400, 'INVOICE_CANNOT_BE_PAID');
    return ok({});
  },

  'POST /user-api/invoices/{invoiceId}/payments': (call) => {
    const { world, body, headers } = call;
    const bill = ownBill(call);
    const method = String(body.payment_option_key);
    if (!isOpen(bill.invoice)) throw new Refusal(400, 'INVOICE_CANNOT_BE_PAID');
    // A strict comparison: the amount must arrive as a number equal to the net total, so the same
    // figure sent as text is refused.
    if (body.amount !== bill.invoice.total_net_amt) throw new Refusal(400, 'AMOUNT_INVALID');
    // A missing card is refused too, because the pattern is then tested against the text
    // "undefined".
    if (method === 'credit_card' && !/^\d{16}$/.test(body.card?.number)) throw new Refusal(400, 'CARD_INVALID');
    if (method === 'credit_card_embedded' && !body.card_token) throw new Refusal(400, 'CARD_INVALID');
    const { payments } = billing(world);
    // Payments are only ever appended, so the length gives a fresh id: 88001, then 88002. Removing
    // entries would make ids repeat.
    const id = 88001 + payments.length;
    // The page decides between the two ways to pay: either redirect_url or qr_image_base64 is
    // filled, and the other is null.
    const page = CONFIRMED_ON[method];
    const payment: StartedPayment = {
      bill,
      method,
      id,
      amount: bill.invoice.total_net_amt,
      expired_at: new Date(Date.now() + PAYMENT_VALID * MINUTE).toISOString(),
      paid_at: null,
      is_active: true,
      redirect_url: page ? `${page}?payment=${id}` : null,
      qr_image_base64: page ? null : codePicture(`http://${headers.host}/pages/banking?payment=${id}`),
    };
    payments.push(payment);
    return ok<Payment>(answerOf(payment));
  },

  'GET /user-api/payments/{paymentId}': ({ world, person, params }) => {
    const payment = found(paymentNamed(world, params.paymentId));
    if (payment.bill.owner !== person) throw new Refusal(404, 'NOT_FOUND');
    return ok<Payment>(answerOf(payment));
  },

  'GET /user-api/invoices/{invoiceId}/receipts/current': (call) => ok<ReceiptRequest>(ownBill(call).receipt),
  'POST /user-api/invoices/{invoiceId}/receipts': (call) => {
    const bill = ownBill(call);
    // The time of the first request doubles as the marker that blocks a second one for the same
    // bill.
    if (bill.receipt.allocate_at) throw new Refusal(400, 'REQUEST_BEING_PROCESSED');
    bill.receipt = { allocate_at: new Date().toISOString() };
    return ok({});
  },
};
