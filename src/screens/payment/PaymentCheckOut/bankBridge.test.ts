import { cardPageAddress, endsPayment, readMessage } from './bankBridge';

const CARD_PAGE = 'https://bank.example/pay';

it('writes the total plainly into the address of the card page', () => {
  const option = { key: 'credit_card_embedded', endpoint: CARD_PAGE, pkey: 'k1' };
  expect(cardPageAddress(option, '1,500.00')).toBe(
    `${CARD_PAGE}/index.html#mobile-payment/k1?submitText=Pay 1500 THB&lang=th&callbacktype=app&theme=green`,
  );
});

it.each([
  ['https://hospital.example/payments/Callback', true],
  ['https://hospital.example/CALLBACK?id=1', true],
  ['https://hospital.example/#/callback/7', true],
  ['https://hospital.example/paymentCallback', false],
  ['https://hospital.example/Callback2', false],
  ['https://hospital.example/payments?page=callback', true],
  [`${CARD_PAGE}/index.html#mobile-payment/k1?callbacktype=app`, false],
])('%s ends the payment: %s', (address, ends) => {
  expect(endsPayment(address)).toBe(ends);
});

it.each([
  ['{"token":"t1","saveCard":true}', 'https://bank.example', 'token'],
  ['{"token":"t1"}', 'https://bank.example.evil.example', 'nothing'],
  ['{"token":"t1"}', '', 'nothing'],
  ['{"token":""}', 'https://bank.example', 'nothing'],
  ['{"object":"error","error":"declined"}', 'https://issuer.example', 'error'],
  ['{"object":"success"}', 'https://bank.example', 'nothing'],
  ['{"type":"chargeReceiver","token":"t1"}', 'https://bank.example', 'nothing'],
  ['null', 'https://bank.example', 'nothing'],
  ['<html>', 'https://bank.example', 'nothing'],
])('%s from %s is taken as %s', (text, origin, kind) => {
  expect(readMessage({ text, origin }, CARD_PAGE).kind).toBe(kind);
});
