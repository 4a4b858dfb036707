import type { Language } from '@/constants/languages';
import { wordsOf } from '@/utils/textOf';
import type { AllergyEntry, AllergyGroup, AllergyRecord } from './types';

const ORDER: AllergyGroup[] = ['allergies_info', 'side_effects_info', 'precautions_medicines_info'];

/** Each text in the language that it has: what the person is allergic to must show, and what it does. */
const prepare = ({ title, detail, remark }: AllergyEntry, language: Language) => {
  const [name = '', ...more] = [title, detail, remark].map((text) => wordsOf(text, language) ?? '');
  return { title: name, detail: more.filter(Boolean).join(' ') };
};

export const allergyGroups = (record: AllergyRecord | null | undefined, language: Language) =>
  ORDER.filter((key) => record?.[key]?.length).map((key) => ({
    key,
    title: `myhealth.allergy.${key}`,
    entries: (record?.[key] ?? []).flatMap((entry, position) => {
      const texts = prepare(entry, language);
      return texts.title || texts.detail ? [{ id: `${key}-${position}`, ...texts }] : [];
    }),
  }));
