import type { PaymentBody, PaymentMethod } from '@/services/types/payment';
import type { PaymentSteps } from '@/store/payment';
import { amountOf } from '@/utils/format';
import type { CardToken } from './bankBridge';

/** What a card payment adds: the card as typed, or the token that the bank's page gave for it. */
export type CardRecord = Required<Pick<PaymentBody, 'card'>> | CardToken;

/** What the app alone decides. The bank's page adds fields of its own, but has no say in what is paid, and for whom. */
const OWN = new Set([
  'payment_option_key',
  'is_collect_dozedave',
  'lang',
  'address_append',
  'member_id',
  'card_token',
  'save_card',
  'amount',
  'currency',
  'description',
  'source_type',
  'card',
]);

const cardFields = (extra: CardRecord): Partial<PaymentBody> => {
  if (!('token' in extra)) return { card: extra.card as PaymentBody['card'] };
  return {
    ...Object.fromEntries(Object.entries(extra).filter(([field]) => !OWN.has(field))),
    card_token: extra.token as string,
    ...(extra.saveCard === true && { save_card: true }),
    currency: 'THB',
    description: 'Vitaro Opd',
    source_type: 'card',
  };
};

export const paymentBody = (
  payment_option_key: PaymentMethod,
  { step_1, step_2, member_id }: PaymentSteps,
  extra?: CardRecord,
): PaymentBody => {
  const { dozEdave, language, remarks } = step_2 || {};
  const amount = step_1 ? amountOf(step_1.total_net_amt) : undefined;
  return {
    payment_option_key,
    ...(dozEdave !== undefined && { is_collect_dozedave: dozEdave }),
    ...(language && { lang: language }),
    ...(remarks && { address_append: remarks }),
    ...(member_id && { member_id }),
    ...(amount && { amount }),
    ...(extra && cardFields(extra)),
  };
};
