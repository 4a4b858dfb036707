import type { ImageSourcePropType } from 'react-native';
import type english from '@/lang/en/payment';

interface Method {
  logo: ImageSourcePropType;
  /** Its name among the texts, if it has one. */
  name: `payment.paymentMethods.${keyof (typeof english)['paymentMethods']}` | null;
  /** What a bill calls it in its rows and in its picture; bills leave out the names of the others. */
  onBill?: string;
  inPicture?: string;
  /**
   * Where the person pays: in the app's card form, on the bank's own card page, on a page that takes no card, or with
   * a code to scan. The app can only name a method without a way.
   */
  way?: 'card form' | 'card page' | 'page' | 'code';
  /** What to do with the code. */
  advice?: readonly string[];
  /** The app of any bank reads the code. */
  isForAllBanks?: boolean;
}

const CARD: ImageSourcePropType = require('@/assets/images/icons/credit.png');

/** Every way to pay that the app knows. A new one is a new entry here. */
const METHODS = {
  credit_card: {
    logo: CARD,
    name: 'payment.paymentMethods.credit_card',
    onBill: 'Credit Card',
    inPicture: 'บัตรเครดิต/ เดบิต',
    way: 'card form',
  },
  credit_card_embedded: { logo: CARD, name: 'payment.paymentMethods.credit_card', way: 'card page' },
  thai_qr: {
    logo: require('@/assets/images/icons/promtpayMini.png'),
    name: 'payment.paymentMethods.thai_qr',
    onBill: 'Thai QR',
    inPicture: 'Thai QR',
    way: 'code',
    advice: [
      'payment.Please_save_this_QR_Code_to_pay_on_your_banking_app_and_come_back_to_check_the_payment_status_again',
      'payment.qrCodeWarningMessage',
    ],
    isForAllBanks: true,
  },
  alipay: {
    logo: require('@/assets/images/icons/alipay.png'),
    name: 'payment.paymentMethods.alipay',
    inPicture: 'Alipay',
    way: 'page',
  },
  we_chat: {
    logo: require('@/assets/images/icons/weChat.png'),
    name: 'payment.paymentMethods.we_chat',
    inPicture: 'We Chat',
    way: 'code',
    advice: [
      'payment.Please_save_this_QR_Code_to_complete_the_payment_with_your_mobile_banking_app_and_check_the_payment_status_later',
    ],
  },
  kplus: { logo: require('@/assets/images/icons/kplus.png'), name: null },
} satisfies Record<string, Method>;

export type PaymentMethodKey = keyof typeof METHODS;

export const PAYMENT_METHODS = Object.keys(METHODS) as PaymentMethodKey[];

const byKey = new Map<string | null | undefined, Method>(Object.entries(METHODS));

/** Nothing for a method that the server has learnt since. */
export const methodOf = (key?: string | null): Method | undefined => byKey.get(key);
