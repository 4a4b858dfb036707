import { createInstance } from 'i18next';
import { useCallback } from 'react';
import { initReactI18next, useTranslation } from 'react-i18next';
import { LANGUAGE, type Language } from '@/constants/languages';
import { en } from './en';
import { flatten } from './flatten';
import th from './th';

const i18n = createInstance();

export const lang = {
  th: { translation: flatten(th) },
  /** Most people never ask for it, and nobody before the first screen. */
  get en() {
    return { translation: flatten(en) };
  },
};

// A browser reads the page aloud in the language that it names.
i18n.on('languageChanged', (code) => {
  if (typeof document !== 'undefined') document.documentElement.lang = code;
});

void i18n.use(initReactI18next).init({
  lng: LANGUAGE.TH,
  fallbackLng: LANGUAGE.TH,
  defaultNS: 'translation',
  resources: { [LANGUAGE.TH]: lang.th },
  initAsync: false,
  showSupportNotice: false,
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
  react: { useSuspense: false },
});

type Values = Record<string, unknown>;
export type Translate = (key: string | number | null | undefined, values?: Values) => string;

/** The text of a key in the current language, else in Thai. Anything that is no key comes back unchanged, a number as its text. */
export const translate: Translate = (key, values) =>
  typeof key === 'string' && key && i18n.exists(key) ? i18n.t(key, { replace: values ?? {} }) : String(key ?? '');

/** A profile may name a language that the app lacks: its texts are Thai then, names and dates English. */
const spoken = (code: string): Language => (code === LANGUAGE.TH ? LANGUAGE.TH : LANGUAGE.EN);

export const currentLanguage = (): Language => spoken(i18n.language);

/** Every text on the screen changes at once. Nothing is stored; an absent code changes nothing. */
export const changeLanguage = async (code: string | null | undefined): Promise<void> => {
  if (code === LANGUAGE.EN && !i18n.hasResourceBundle(code, 'translation')) {
    i18n.addResourceBundle(code, 'translation', lang.en.translation);
  }
  if (code) await i18n.changeLanguage(code);
};

/** For views: draws again when the language changes. */
export const useText = (): { t: Translate; language: Language } => {
  const { i18n: service } = useTranslation();
  const language = spoken(service.language);
  // A new function for each language, so that memoised texts follow it.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const t = useCallback<Translate>((key, values) => translate(key, values), [service.language]);
  return { t, language };
};
