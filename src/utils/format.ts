import { dayjs, type DateValue } from './date';

/** Nothing when the amount cannot be read as a whole: half a number is a wrong one. */
export const amountOf = (amount?: number | string | null): number | undefined => {
  const isMissing = amount === undefined || amount === null || amount === '';
  const value = isMissing ? NaN : Number(String(amount).replace(/,/g, ''));
  return Number.isFinite(value) ? value : undefined;
};

/** An amount of baht without its sign. Exactly `digits` decimals, or as many as it has, up to three. */
export const currencyFormat = (amount?: number | string | null, digits?: number): string | undefined => {
  const value = typeof amount === 'string' ? parseFloat(amount.replace(/,/g, '')) : amount;
  if (typeof value !== 'number' || Number.isNaN(value)) return undefined;
  return value.toLocaleString('TH', { minimumFractionDigits: digits, maximumFractionDigits: digits });
};

export const formatNum = (value?: number | null): string => value?.toLocaleString() ?? '';

/** By calendar years alone, as hospitals count them. */
export const getAge = (birthDate: DateValue): number => dayjs().year() - dayjs(birthDate).year();

const VIDEO_LINKS = [
  // Links from a phone name other things first.
  /[?&]v=([^#&?]*)/,
  /^.*(?:youtu.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??v?=?([^#&?]*).*/,
  /^.*(?:youtu.be\/|v\/|u\/\w\/|embed\/|watch\?v=)([^#&?]*).*/,
];
const VIDEO_ID_LENGTH = 11;

/** Null for a link that names no video. */
export const getIdYoutube = (link?: string | null): string | null => {
  const id = VIDEO_LINKS.map((pattern) => pattern.exec(link ?? '')?.[1]).find((found) => found !== undefined);
  return id?.length === VIDEO_ID_LENGTH ? id : null;
};
