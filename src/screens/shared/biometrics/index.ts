export type { BiometricSignature } from './operations';
export { useBiometrics } from './useBiometrics';
