export type { BiometricCheck, BiometricOptions, BiometricSignature } from './operations';
export { useBiometrics } from './useBiometrics';
