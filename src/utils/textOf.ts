import { LANGUAGE, type Language } from '@/constants/languages';
import type { Localised } from '@/services/types/core';

/** A text of a record in the reader's language, or else in the other one: never nothing where there is something. */
export const textOf = <Field extends string>(
  record: Localised<Field> | null | undefined,
  field: Field,
  language: Language,
): string | undefined => {
  const texts: Partial<Record<string, string | null>> = record ?? {};
  return [language, LANGUAGE.TH, LANGUAGE.EN].map((code) => texts[`${field}_${code}`]).find(Boolean) ?? undefined;
};

/** The same for the pictures whose addresses have the language in their middle. */
export const pictureOf = (
  record: { [Key in `image_${Language}_uri`]?: string | null } | null | undefined,
  language: Language,
): string | undefined =>
  [language, LANGUAGE.TH, LANGUAGE.EN].map((code) => record?.[`image_${code}_uri`]).find(Boolean) ?? undefined;
