import { ToggleSwitch } from '@/components/ToggleSwitch';
import { LANGUAGE } from '@/constants/languages';
import { useLoadingModal } from '@/hooks/useLoadingModal';
import { changeLanguage, useText } from '@/lang';

/** Covers the screen while every text on it changes. */
const COVERED_MS = 800;

/** Thai or English, before anybody has signed in. The choice is not stored. */
export const LanguageSwitch = ({ width }: { width?: `${number}%` }) => {
  const { language } = useText();
  const openLoading = useLoadingModal();

  const choose = (isEnglish: boolean) => {
    const lift = openLoading();
    void changeLanguage(isEnglish ? LANGUAGE.EN : LANGUAGE.TH);
    setTimeout(lift, COVERED_MS);
  };

  return <ToggleSwitch.Default isToggle={language === LANGUAGE.EN} setIsToggle={choose} width={width} />;
};
