import { regexLength16, regexLength3 } from '@/utils/patterns';

export interface CardTexts {
  number: string;
  name: string;
  expiryDate: string;
  cvv: string;
}

export type CardErrors = Partial<Record<keyof CardTexts, string>>;

const REQUIRED = 'required';

/** The month, and the year with or without its century. */
const EXPIRY = /^(\d\d)\/(?:20)?(\d\d)$/;

export const checkCard = ({ number, name, expiryDate, cvv }: CardTexts): CardErrors => {
  const errors: CardErrors = {
    number: number ? (regexLength16.test(number) ? '' : 'length must be 16') : REQUIRED,
    name: name ? '' : REQUIRED,
    expiryDate: expiryDate ? '' : REQUIRED,
    cvv: cvv ? (regexLength3.test(cvv) ? '' : 'length must be 3') : REQUIRED,
  };
  return Object.fromEntries(Object.entries(errors).filter(([, error]) => error));
};

/** Whether there is enough to try. */
export const isFilled = ({ number, name, expiryDate, cvv }: CardTexts): boolean =>
  !!number && !!name && EXPIRY.test(expiryDate) && regexLength3.test(cvv);

/** The card as the payment takes it. "09/27" is a year of this century. */
export const cardRecord = ({ number, name, expiryDate, cvv }: CardTexts) => {
  const [, expmonth = '', year = ''] = EXPIRY.exec(expiryDate) ?? [];
  const century = String(new Date().getFullYear()).slice(0, 2);
  return { card: { name, number, expmonth, expyear: `${century}${year}`, cvv } };
};
