import { originOf } from '@/platform/webPage/address';
import type { PageMessage } from '@/platform/webPage';
import type { PaymentOption } from '@/services/types/payment';
import { amountOf } from '@/utils/format';

/** Where the bank takes the card. It reads the address as it stands, blanks included. */
export const cardPageAddress = ({ endpoint, pkey }: PaymentOption, total: Parameters<typeof amountOf>[0]): string =>
  `${endpoint}/index.html#mobile-payment/${pkey}?submitText=Pay ${amountOf(total) ?? ''} THB` +
  '&lang=th&callbacktype=app&theme=green';

/** The bank's pages speak to the app through this object. */
const shortBridge = `
  sendMessage: function (text) { tellApp(text); },
  chargeReceiver: function (data) { tellApp(JSON.stringify({ type: 'chargeReceiver', data: data })); },`;

const fullBridge = `${shortBridge}
  tokenReceiver: function (text) { tellApp(text); },
  onError: function (error) { tellApp(JSON.stringify({ object: 'error', error: error })); },
  onSuccess: function (data) { tellApp(JSON.stringify({ object: 'success', data: data })); },`;

const hideCheckbox = `
  var style = document.createElement('style');
  style.textContent = '.custom-control.custom-checkbox { display: none !important; }';
  document.head.appendChild(style);`;

export const bridges = {
  short: `window.KPayment = {${shortBridge}};`,
  full: `window.KPayment = {${fullBridge}};${hideCheckbox}`,
};

export interface CardToken {
  token: string;
  saveCard?: boolean;
  [field: string]: unknown;
}

export type BankNews = { kind: 'error' } | { kind: 'token'; token: CardToken } | { kind: 'nothing' };

/** What a page has to say. A card token counts only from the page where the person has typed the card. */
export const readMessage = ({ text, origin }: PageMessage, cardPage?: string | null): BankNews => {
  let message: Record<string, unknown>;
  try {
    message = JSON.parse(text) ?? {};
  } catch {
    return { kind: 'nothing' };
  }
  if (message.type === 'chargeReceiver') return { kind: 'nothing' };
  if (message.object === 'error') return { kind: 'error' };
  const isFromCardPage = !!origin && origin === originOf(cardPage);
  return typeof message.token === 'string' && message.token && isFromCardPage
    ? { kind: 'token', token: message as CardToken }
    : { kind: 'nothing' };
};

/** Whether a page is the last one of a payment, whatever its outcome. The banks name it anywhere in the address. */
export const endsPayment = (address: string): boolean => /\bcallback\b/i.test(address);
