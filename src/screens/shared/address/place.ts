import type { Language } from '@/constants/languages';
import type { Translate } from '@/lang';
import type { Address, Place, Postcode } from '@/services/types/profile';
import { textOf } from '@/utils/textOf';

/** A postcode and the levels above it. */
export interface ChosenPlace {
  province?: Partial<Place> | null;
  amphoe?: Partial<Place> | null;
  tambon?: Partial<Place> | null;
  postcode?: Pick<Postcode, 'name'> | null;
}

interface Words {
  t: Translate;
  language: Language;
}

const CAPITAL = '1';

/** Districts go by other words in the capital than in the provinces. A word stays on the line of its name. */
const parts = ({ province, amphoe, tambon, postcode }: ChosenPlace, { t, language }: Words) => {
  const isCapital = String(province?.id) === CAPITAL;
  const name = (place?: Partial<Place> | null) => textOf(place, 'name', language);
  const titled = (word: string, place?: Partial<Place> | null) => name(place) && `${t(word)}\u00a0${name(place)}`;
  return {
    postcode: postcode?.name,
    province: name(province),
    fullProvince: titled('myProfile.addressForm.province', province),
    amphoe: titled(isCapital ? 'myProfile.addressForm.amphoeShort' : 'myProfile.addressForm.amphoeShort2', amphoe),
    tambon: titled(isCapital ? 'myProfile.addressForm.tambonShort' : 'myProfile.addressForm.tambonShort2', tambon),
  };
};

const joined = (...texts: (string | null | undefined)[]): string => texts.filter(Boolean).join(' ');

export const placeOf = (postcode?: Postcode | null): ChosenPlace => {
  const { tambon } = postcode ?? {};
  return { postcode, tambon, amphoe: tambon?.amphoe, province: tambon?.amphoe?.province };
};

/** From the largest to the smallest, as the form shows what has been chosen. */
export const placeText = (place: ChosenPlace, words: Words): string => {
  const { postcode, province, amphoe, tambon } = parts(place, words);
  return joined(postcode, province, amphoe, tambon);
};

/** As it is written on a letter. */
export const addressLine = ({ address, postcode }: Address, words: Words): string => {
  const place = parts(placeOf(postcode), words);
  return joined(address, place.tambon, place.amphoe, place.fullProvince, place.postcode);
};
