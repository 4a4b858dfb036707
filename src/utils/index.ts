export { useNotification } from '@/hooks/useNotification';
export { useBiometrics } from '@/screens/shared/biometrics';
export {
  handleDisplayAge,
  handleDisplayGender,
  handleDisplayHN,
  handleDisplayName,
  handleDisplayProfile,
} from '@/screens/shared/display';
export { Event } from './Event';
export { currencyFormat, formatNum, getAge, getIdYoutube } from './format';
export { getDeviceCode } from './getDeviceCode';
export { getFcmToken } from './getFcmToken';
export { customHTMLElementModels, sharedProperties } from './htmlModels';
export { regexCID, regexEmail, regexPassport, regexPhone } from './patterns';
export { parseQueryString } from './query';
export { requestCameraPermission } from './requestCameraPermission';
export { setTrackingHospitalGA } from './tracking';
export { useDebounce } from './useDebounce';
export { filterVaccineChild1, filterVaccineChild2, filterVaccineChild3, filterVaccineChild4 } from './vaccineSchedule';
