import { useRef } from 'react';
import { LANGUAGE, type Language } from '@/constants/languages';
import { changeLanguage, useText } from '@/lang';
import { useAppDispatch } from '@/store';
import { changeProfile } from '@/store/loaders/changeProfile';
import { getUserMe } from '@/store/loaders/getUserMe';

/** The app speaks the chosen language at once; the profile remembers it for the next start. */
export const useLanguageChoice = () => {
  const dispatch = useAppDispatch();
  const { language } = useText();
  const wanted = useRef<Language>(language);
  const isSaving = useRef(false);

  const save = async (): Promise<boolean> => {
    const preferred_language = wanted.current;
    const { success } = await dispatch(changeProfile({ preferred_language }));
    // Flipped again meanwhile: the last choice has to be the last that the server hears of.
    return preferred_language === wanted.current ? success : save();
  };

  const upDateLanguageUser = async (code: Language) => {
    wanted.current = code;
    if (isSaving.current) return;
    isSaving.current = true;
    const isSaved = await save();
    isSaving.current = false;
    // Where it is not saved, the person reads the chosen language all the same.
    if (isSaved) void dispatch(getUserMe());
  };

  return {
    isEnglish: language === LANGUAGE.EN,
    choose: (isEnglish: boolean) => {
      const code = isEnglish ? LANGUAGE.EN : LANGUAGE.TH;
      void changeLanguage(code);
      void upDateLanguageUser(code);
    },
  };
};
