/*
 * Plays the payment pages of a card bank, a wallet, a banking app and a shop checkout. Each one
 * first shows a form or links that lead to its own "/Callback" path, and loading that path records
 * the outcome in the world through settle or settleOrder. The bank's card form is the exception:
 * it hands a token to its host and settles nothing. Payments and orders are looked up anew on each
 * request, so the pages share no state but the world.
 */
import { paymentNamed, settle } from '../health/invoices';
import { orderNamed, settleOrder } from '../health/packages';
import type { World } from '../world';

/** Played by the pages of a bank and of a wallet. What somebody presses there reaches the hospital. */

const CODE = '123456';

/**
 * Stands in the body, after the shell's own styles, so its rules win: main gets 20px of padding at
 * the top instead of 32px.
 */
const LOOK = `<style>
  main { padding-top: 20px; }
  form { display: grid; gap: 14px; }
  label { display: grid; gap: 4px; font-size: 14px; color: #555; }
  input:not([type=checkbox]) { font: inherit; padding: 12px; border: 1px solid #c5ced6; border-radius: 8px; }
  button, .button { font: inherit; text-align: center; text-decoration: none; padding: 13px; border-radius: 8px; border: 0; background: #1f7a4d; color: #fff; }
  .quiet { background: none; color: #555; }
  .amount { font-size: 28px; font-weight: 700; }
  .card { background: #fff; border-radius: 12px; padding: 20px; box-shadow: 0 2px 10px #0001; display: grid; gap: 14px; }
</style>`;

/**
 * Takes numbers and numeric strings alike: 1250.5 becomes "1,250.50 THB". A missing amount would
 * show as "NaN THB".
 */
const baht = (amount: unknown): string =>
  `${Number(amount).toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })} THB`;

interface Page {
  title: string;
  body: string;
}

const screen = (title: string, body: string): Page => ({
  title,
  body: `${LOOK}<div class="card"><h1>${title}</h1>${body}</div>`,
});

/**
 * Built once when the module loads, and used for unknown orders too. It goes out with status 200,
 * because the 404 is kept for unknown page names.
 */
const NOT_FOUND = screen('Payment not found', '<p>This payment does not exist.</p>');

/**
 * The host must provide KPayment.tokenReceiver, which gets the token and the checkbox's state as
 * JSON text. The button's label comes from the query inside the hash: "#/?submitText=Pay%20now"
 * gives "Pay now".
 */
const cardForm = (): Page =>
  screen(
    'Demo Bank',
    `<form id="card">
  <label>Card number<input name="number" inputmode="numeric" value="4111111111111111"></label>
  <label>Name on card<input name="name" value="NATTAPORN S"></label>
  <label>Expiry date<input name="expiry" value="12/30"></label>
  <label>CVV<input name="cvv" value="123"></label>
  <div class="custom-control custom-checkbox"><input type="checkbox" name="save"> Save this card</div>
  <button></button>
</form>
<script>
  const form = document.getElementById('card');
  const query = new URLSearchParams(decodeURIComponent(location.hash).split('?')[1]);
  form.querySelector('button').textContent = query.get('submitText');
  form.onsubmit = (event) => {
    event.preventDefault();
    KPayment.tokenReceiver(JSON.stringify({ token: 'tokn_' + Date.now(), saveCard: form.save.checked }));
  };
</script>`,
  );

/**
 * The form and the Cancel link lead to the same callback and differ only in the code: the form
 * sends the field even when it is empty, the link leaves it out.
 */
const confirmation = (world: World, id: string): Page => {
  const payment = paymentNamed(world, id);
  if (!payment) return NOT_FOUND;
  return screen(
    'Demo Bank',
    `<p>Sorvana and Belmora Hospitals</p><div class="amount">${baht(payment.amount)}</div>
<form action="/pages/bank/Callback">
  <input type="hidden" name="payment" value="${payment.id}">
  <label>The code from your bank (${CODE})<input name="code" inputmode="numeric" autocomplete="one-time-code"></label>
  <button>Confirm</button>
</form>
<a class="button quiet" href="/pages/bank/Callback?payment=${payment.id}">Cancel</a>`,
  );
};

/**
 * The name becomes part of the callback's path, so it must equal the page's key in the table of
 * pages; otherwise the answer ends at another page or at none.
 */
const approval = (world: World, id: string, name: string): Page => {
  const payment = paymentNamed(world, id);
  if (!payment) return NOT_FOUND;
  const answer = (outcome: string) => `/pages/${name}/Callback?payment=${payment.id}&answer=${outcome}`;
  return screen(
    name === 'wallet' ? 'Demo Wallet' : 'Demo Banking App',
    `<p>Sorvana and Belmora Hospitals</p><div class="amount">${baht(payment.amount)}</div>
<a class="button" href="${answer('paid')}">Pay</a><a class="button quiet" href="${answer('cancelled')}">Cancel</a>`,
  );
};

/**
 * The keys are also the type of the outcomes that finished hands to settle, so a new key here has
 * to be one that settle accepts.
 */
const OUTCOMES = {
  paid: 'Thank you. You can go back to the app.',
  declined: 'The code was wrong. Nothing has been paid.',
  cancelled: 'Nothing has been paid.',
};

const finished = (world: World, id: string, outcome: keyof typeof OUTCOMES): Page => {
  if (!paymentNamed(world, id)) return NOT_FOUND;
  // Runs on each load of the callback page, so a reload settles the same payment again.
  settle(world, id, outcome);
  return screen('Back to Vitaro', `<p>${OUTCOMES[outcome]}</p>`);
};

interface PageRequest {
  world: World;
  path: string;
  query: Record<string, string>;
}

const isCallback = (path: string): boolean => path.endsWith('/Callback');

export const bank = ({ world, path, query }: PageRequest): Page => {
  if (!isCallback(path)) return path.endsWith('/confirm') ? confirmation(world, query.payment) : cardForm();
  // No code at all means Cancel was pressed. An empty or wrong code goes on to the next line and
  // counts as declined.
  if (query.code === undefined) return finished(world, query.payment, 'cancelled');
  return finished(world, query.payment, query.code === CODE ? 'paid' : 'declined');
};

/**
 * Makes a page that serves both steps, the question and the callback. Any answer other than
 * "paid", even a missing one, counts as cancelled.
 */
const approvedOn =
  (name: string) =>
  ({ world, path, query }: PageRequest): Page =>
    isCallback(path)
      ? finished(world, query.payment, query.answer === 'paid' ? 'paid' : 'cancelled')
      : approval(world, query.payment, name);

export const wallet = approvedOn('wallet');
/** Where a QR code leads, in place of the person's own banking app. */
export const banking = approvedOn('banking');

/** The provider's page for orders of the package shop. */
export const shop = ({ world, path, query }: PageRequest): Page => {
  const order = orderNamed(world, query.order);
  if (!order) return NOT_FOUND;
  if (!isCallback(path)) {
    const answer = (outcome: string) => `/pages/shop/Callback?order=${order.id}&answer=${outcome}`;
    return screen(
      'Demo Checkout',
      `<p>${order.order_id}</p><div class="amount">${baht(order.total_price)}</div>
<a class="button" href="${answer('paid')}">Pay</a><a class="button quiet" href="${answer('declined')}">Pay with an empty card</a>`,
    );
  }
  const outcome = query.answer === 'paid' ? 'paid' : 'declined';
  // The page's "declined" is stored under the order's own word, "payment_failed".
  settleOrder(world, query.order, outcome === 'paid' ? 'paid' : 'payment_failed');
  return screen('Back to Vitaro', `<p>${outcome === 'paid' ? OUTCOMES.paid : 'The card was refused.'}</p>`);
};
