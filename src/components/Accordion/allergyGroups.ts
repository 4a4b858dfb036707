import { LANGUAGE, type Language } from '@/constants/languages';
import type { AllergyEntry, AllergyGroup, AllergyRecord } from './types';

const ORDER: AllergyGroup[] = ['allergies_info', 'side_effects_info', 'precautions_medicines_info'];

const textsIn = ({ title, detail, remark }: AllergyEntry, language: Language) => {
  // An empty text is a text: it stands for "nothing to say", not for "not translated".
  const [name = '', ...more] = [title, detail, remark].map((text) => text?.[language] ?? text?.th ?? text?.en ?? '');
  return { title: name, detail: more.filter(Boolean).join(' ') };
};

/** What the person is allergic to must show, if need be in the other language: a reaction alone warns of nothing. */
const prepare = (entry: AllergyEntry, language: Language) => {
  const texts = [language, LANGUAGE.TH, LANGUAGE.EN].map((code) => textsIn(entry, code));
  const shown = texts.find(({ title, detail }) => title || detail);
  return shown && { ...shown, title: texts.find(({ title }) => title)?.title ?? '' };
};

export const allergyGroups = (record: AllergyRecord | null | undefined, language: Language) =>
  ORDER.filter((key) => record?.[key]?.length).map((key) => ({
    key,
    title: `myhealth.allergy.${key}`,
    entries: (record?.[key] ?? []).flatMap((entry, position) => {
      const texts = prepare(entry, language);
      return texts ? [{ id: `${key}-${position}`, ...texts }] : [];
    }),
  }));
