import type { Outcome } from '../outcome';

export interface BiometricSensor {
  available: boolean;
  /** "FaceID", "TouchID", "Biometrics" for what has no name of its own, or another name that the device gives. */
  biometryType?: string;
}

export interface Signed {
  outcome: Outcome;
  /** Base64, over the SHA-256 of the text. */
  signature?: string;
}

/** An RSA key pair that never leaves the device and signs only for the person whom the sensor knows. */
export interface Biometrics {
  sensor(): Promise<BiometricSensor>;
  keysExist(): Promise<boolean>;
  /** Replaces an earlier pair. Gives the public key (X.509, in base64), or null when the device makes none. */
  createKeys(options?: { allowDeviceCredentials?: boolean }): Promise<string | null>;
  deleteKeys(): Promise<void>;
  sign(request: { promptMessage: string; payload: string }): Promise<Signed>;
}
