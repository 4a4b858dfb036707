export { getCountNotification } from './getCountNotification';
export { getDozEdave } from './getDozEdave';
export { getSmartNavigations } from './getSmartNavigations';
export { getUserMe } from './getUserMe';
export { resetAllStates } from './resetAllStates';
