import { paymentBody } from './paymentBody';

const steps = {
  step_1: { id: 7, total_net_amt: '3,450.50' },
  step_2: { dozEdave: false, language: 'th', remarks: '' },
} as const;

it('says what is paid, and leaves out what the person has not answered', () => {
  expect(paymentBody('thai_qr', steps)).toEqual({
    payment_option_key: 'thai_qr',
    is_collect_dozedave: false,
    lang: 'th',
    amount: 3450.5,
  });
  const free = { step_1: { id: 7, total_net_amt: 0 }, step_2: { language: 'en', remarks: 'ACME' }, member_id: 501 };
  expect(paymentBody('thai_qr', free)).toEqual({
    payment_option_key: 'thai_qr',
    lang: 'en',
    address_append: 'ACME',
    member_id: 501,
  });
});

it("takes the bank's card token and its own fields, but no other amount or member", () => {
  const token = { token: 't1', saveCard: true, mid: 'm1', amount: 1, member_id: 9, payment_option_key: 'x' };
  expect(paymentBody('credit_card_embedded', steps, token)).toEqual({
    payment_option_key: 'credit_card_embedded',
    is_collect_dozedave: false,
    lang: 'th',
    amount: 3450.5,
    card_token: 't1',
    save_card: true,
    currency: 'THB',
    description: 'Vitaro Opd',
    source_type: 'card',
    token: 't1',
    saveCard: true,
    mid: 'm1',
  });
  expect(paymentBody('credit_card_embedded', steps, { token: 't1' })).not.toHaveProperty('save_card');
});
