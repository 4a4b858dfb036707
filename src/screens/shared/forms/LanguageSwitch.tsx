import { ToggleSwitch } from '@/components/ToggleSwitch';
import { LANGUAGE } from '@/constants/languages';
import { changeLanguage, useText } from '@/lang';
import { useAppDispatch } from '@/store';
import { closeModalLoading, openModalLoading } from '@/store/modal';

/** Covers the screen while every text on it changes. */
const COVERED_MS = 800;

/** Thai or English, before anybody has signed in. The choice is not stored. */
export const LanguageSwitch = ({ width }: { width?: `${number}%` }) => {
  const { language } = useText();
  const dispatch = useAppDispatch();

  const choose = (isEnglish: boolean) => {
    dispatch(openModalLoading());
    changeLanguage(isEnglish ? LANGUAGE.EN : LANGUAGE.TH);
    setTimeout(() => dispatch(closeModalLoading()), COVERED_MS);
  };

  return <ToggleSwitch.Default isToggle={language === LANGUAGE.EN} setIsToggle={choose} width={width} />;
};
