import type { Payment } from '@/services/types/payment';
import { checkOut, type CheckOut, type CheckOutEvent, START } from './checkOut';
import type { PaymentResult } from './result';

const PAGE = 'https://issuer.example/confirm';

const choose = (key: string): CheckOutEvent => ({ type: 'choose', option: { key } });
const enter: CheckOutEvent = { type: 'enter' };
const enterPage: CheckOutEvent = { type: 'enter', page: 'https://bank.example' };
const begin = (id: number, fields: Partial<Payment> = {}): CheckOutEvent => ({
  type: 'begin',
  payment: { id, ...fields },
});
const confirm = begin(1, { redirect_url: PAGE });
const end: CheckOutEvent = { type: 'end' };
const back: CheckOutEvent = { type: 'back' };
const learn = (id: number, result: PaymentResult): CheckOutEvent => ({ type: 'learn', id, result });

/** The step at which the person is, or what the result screen is told. */
const seen = ({ step, outcome }: CheckOut): string => {
  if (!outcome) return step;
  const { is_success, is_expired } = outcome;
  if (is_expired) return 'expired';
  return { true: 'paid', false: 'failed', '': 'unknown' }[is_success ?? ''] ?? '';
};

it.each<[string, CheckOutEvent[], string]>([
  ['a code is shown until it is paid', [choose('thai_qr'), begin(1)], 'paying'],
  ['a code is paid', [choose('thai_qr'), begin(1), learn(1, 'paid')], 'paid'],
  ['a code runs out', [choose('thai_qr'), begin(1), learn(1, 'expired')], 'expired'],
  ['a code that the person has left runs out', [choose('thai_qr'), begin(1), back, learn(1, 'error')], 'choosing'],
  [
    'a saved code is paid while the person types a card',
    [choose('thai_qr'), begin(1), back, choose('credit_card'), enter, learn(1, 'paid')],
    'paid',
  ],
  [
    'the code of one method runs out while that of another is shown',
    [choose('thai_qr'), begin(1), back, choose('we_chat'), begin(2), learn(1, 'expired')],
    'paying',
  ],

  ['a card is typed', [choose('credit_card'), enter], 'entering'],
  ['a card form is left', [choose('credit_card'), enter, back], 'choosing'],
  ['a card is charged without a page', [choose('credit_card'), enter, begin(1)], 'waiting'],
  ['the person turns away while the card is charged', [choose('credit_card'), enter, begin(1), back], 'unknown'],
  ['a charged card is refused', [choose('credit_card'), enter, begin(1), learn(1, 'error')], 'failed'],
  ['the issuer asks for a code', [choose('credit_card'), enter, confirm], 'paying'],
  ['the issuer refuses', [choose('credit_card'), enter, confirm, learn(1, 'error')], 'failed'],
  ["the person leaves the issuer's page for another card", [choose('credit_card'), enter, confirm, back], 'entering'],

  [
    "the bank's page takes the card and asks for a code",
    [choose('credit_card_embedded'), enterPage, confirm],
    'paying',
  ],
  [
    'the payment is not valid before the bank has finished',
    [choose('credit_card_embedded'), enterPage, confirm, learn(1, 'error')],
    'paying',
  ],
  [
    'the bank has finished, and the payment is not valid',
    [choose('credit_card_embedded'), enterPage, confirm, end, learn(1, 'error')],
    'failed',
  ],
  [
    "the bank's page charges at once",
    [choose('credit_card_embedded'), enterPage, begin(1, { invoice: { status: { key: 'paid' } } })],
    'paid',
  ],
  ["the bank's page charges, and nobody says more", [choose('credit_card_embedded'), enterPage, begin(1)], 'unknown'],
  ["the bank's card page ends by itself", [choose('credit_card_embedded'), enterPage, end], 'waiting'],
  [
    'an old code runs out after that',
    [choose('thai_qr'), begin(9), back, choose('credit_card_embedded'), enterPage, end, learn(9, 'expired')],
    'waiting',
  ],

  ['a wallet is not asked before its page has ended', [choose('alipay'), confirm, learn(1, 'error')], 'paying'],
  ["a wallet's page has ended", [choose('alipay'), confirm, end], 'waiting'],
  ["the person goes back from a wallet's last page", [choose('alipay'), confirm, end, back], 'unknown'],
  ['a wallet refuses', [choose('alipay'), confirm, end, learn(1, 'error')], 'failed'],

  ['an outcome is the last word', [choose('thai_qr'), begin(1), learn(1, 'paid'), learn(1, 'error'), back], 'paid'],
  ['a method that is new to the app', [choose('coins'), begin(1)], 'paying'],
])('%s', (_case, events, expected) => {
  expect(seen(events.reduce(checkOut, START))).toBe(expected);
});
