import { LANGUAGE, type Language } from '@/constants/languages';
import type { Localised } from '@/services/types/core';

/** Some hospitals fill what they have not translated with a blank or a dash. */
const WORDS = /[\p{L}\p{N}]/u;
export const hasWords = (text: unknown): boolean => !!text && WORDS.test(`${text}`);

/** What a record says in the reader's language, or else in the other one: never nothing where there is something. */
const said = <Said>(language: Language, read: (code: Language) => Said): NonNullable<Said> | undefined => {
  const texts = [language, LANGUAGE.TH, LANGUAGE.EN].map(read).filter(Boolean);
  return texts.find(hasWords) ?? texts[0] ?? undefined;
};

export const textOf = <Field extends string>(
  record: Localised<Field> | null | undefined,
  field: Field,
  language: Language,
): string | undefined => {
  const texts: Partial<Record<string, string | null>> = record ?? {};
  return said(language, (code) => texts[`${field}_${code}`]);
};

/** The same for the pictures whose addresses have the language in their middle. */
export const pictureOf = (
  record: { [Key in `image_${Language}_uri`]?: string | null } | null | undefined,
  language: Language,
): string | undefined => said(language, (code) => record?.[`image_${code}_uri`]);

/** And for texts that stand under the languages alone. */
export const wordsOf = (
  texts: Partial<Record<Language, string | null>> | null | undefined,
  language: Language,
): string | undefined => said(language, (code) => texts?.[code]);

interface Named {
  firstname?: string | null;
  lastname?: string | null;
  firstname_en?: string | null;
  lastname_en?: string | null;
}

/** A patient's first and last name, both in one language. */
export const namesOf = (patient: Named | null | undefined, language: Language): [first?: string, last?: string] => {
  const { firstname, lastname, firstname_en, lastname_en } = patient ?? {};
  const names = { th: [firstname, lastname], en: [firstname_en, lastname_en] };
  const inFull = (which: number) => said(language, (code) => names[code][which] && names[code]);
  const [first, last] = inFull(0) || inFull(1) || [];
  return [first || undefined, last || undefined];
};
