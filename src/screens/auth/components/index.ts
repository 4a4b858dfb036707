export { FormScreen } from './FormScreen';
export { HospitalLogos } from './HospitalLogos';
export { Intro } from './Intro';
export { LanguageSwitch } from './LanguageSwitch';
export { OneTimeCode } from './OneTimeCode';
export { Logo, PictureGround } from './PictureGround';
export { useCountdown } from './useCountdown';
export { useOneTimeCode } from './useOneTimeCode';
