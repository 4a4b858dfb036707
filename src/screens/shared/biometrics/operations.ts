import { showAlert } from '@/platform/alert';
import { biometrics, type BiometricSensor } from '@/platform/biometrics';
import { pinProof } from '@/screens/shared/pin/pinProof';
import { LoginService } from '@/services/LoginService';
import type { ApiResult } from '@/services/types/core';
import { knownDeviceCode } from '@/utils/getDeviceCode';
import { settings } from '@/utils/settings';
import { currentNounce, knownUser, nounceOf } from '@/utils/nounce';

export interface BiometricOptions {
  /** Whether the device's own PIN may stand in for the sensor. */
  allowDeviceCredentials?: boolean;
  hideBiometricsDialPad?: boolean;
  skipCheckKeysExistDialPad?: boolean;
}

export interface BiometricSignature {
  biometryType?: string;
  signature: string;
  nounce: string;
}

export interface BiometricCheck extends Partial<BiometricSensor> {
  /** Only set when the check itself failed. */
  success?: false;
  keysExist?: boolean;
  allowPermission?: true;
  hasBioVerifed?: boolean;
}

export type BiometricConfirmation = ({ success: true } & Omit<BiometricSignature, 'biometryType'>) | { success: false };

export interface BiometricScreen {
  options(): BiometricOptions;
  /** The stored text of the flag: only "true" is a yes. */
  hasPin(): boolean;
  setLoading(loading: boolean): void;
  showSensor(sensor: BiometricSensor, onDialPad: boolean): void;
  succeed(result: BiometricSignature): void;
  fail(error: unknown): void;
}

const ALLOW_TITLE = 'Do you want to allow Vitaro to use ';

export const biometricOperations = (screen: BiometricScreen) => {
  /** Every failure ends here, so that none leaves the loading modal open. */
  const giveUp = (error: unknown): { success: false } => {
    screen.setLoading(false);
    screen.fail(error);
    return { success: false };
  };

  /** On an iPhone the system itself asks for the right to use the face, when the first signature needs it. */
  const checkAvailableBiometrics = async (_ask?: { checkPermission?: boolean }): Promise<BiometricCheck> => {
    try {
      const keysExist = await biometrics.keysExist();
      const sensor = await biometrics.sensor();
      const usable = sensor.available && !!sensor.biometryType && screen.hasPin();
      const { hideBiometricsDialPad, skipCheckKeysExistDialPad } = screen.options();
      screen.showSensor(sensor, usable && !hideBiometricsDialPad && (!!skipCheckKeysExistDialPad || keysExist));
      settings.has_bio_verified = usable && keysExist;
      return { ...sensor, keysExist, allowPermission: true, hasBioVerifed: settings.has_bio_verified };
    } catch {
      return { success: false };
    }
  };

  /** With the pair, the sensor's key goes from the pad. */
  const giveUpSensor = async () => {
    await checkAvailableBiometrics();
    return giveUp({ message: 'Create Signature Failed' });
  };

  const deleteBiometricsKeys = async (): Promise<ApiResult | { success: true }> => {
    try {
      if (!(await biometrics.keysExist())) return { success: true };
      const nounce = (await currentNounce()) ?? undefined;
      const answer = await LoginService.PUT_LOGIN_RSA({
        provider: 'rsa',
        nounce,
        signature: null,
        public_key: null,
      }).catch(() => ({ success: false as const }));
      await biometrics.deleteKeys();
      settings.has_bio_verified = false;
      return answer;
    } catch {
      screen.setLoading(false);
      return { success: false };
    }
  };

  const register = async (nounce: string, signature: string, public_key: string): Promise<boolean> => {
    const answer = await LoginService.PUT_LOGIN_RSA({ provider: 'rsa', nounce, signature, public_key });
    settings.has_bio_verified = answer.success === true;
    if (!settings.has_bio_verified) showAlert('Biometrics failed', ' Please try again.');
    return settings.has_bio_verified;
  };

  /**
   * Has the person confirm with the sensor. With a public key it also makes that key known to the server. Where there is
   * no pair, or none any more, the PIN has to do: who offered a new one here would let in a finger that was added to the
   * phone a minute ago.
   */
  const authenticateBiometrics = async ({
    biometryType,
    publicKey,
  }: {
    biometryType?: string;
    publicKey?: string;
  }): Promise<BiometricConfirmation> => {
    screen.setLoading(true);
    try {
      const [user, keysExist] = await Promise.all([knownUser(), biometrics.keysExist()]);
      if (!user) return giveUp({ message: 'Not found user uuid.' });
      if (!keysExist) return await giveUpSensor();
      const deviceCode = await knownDeviceCode();
      if (!deviceCode) return giveUp({ message: 'Not found device code.' });

      const nounce = nounceOf(user, deviceCode);
      const { outcome, signature } = await biometrics.sign({ promptMessage: ' ', payload: nounce });
      if (outcome === 'cancelled') return giveUp({ message: 'User Cancelled' });
      if (!signature) return await giveUpSensor();
      if (publicKey && !(await register(nounce, signature, publicKey))) {
        return giveUp({ message: 'Verify biometrics failed' });
      }

      // Closed first: the screen may open the modal again for a request of its own.
      screen.setLoading(false);
      screen.succeed({ biometryType, signature, nounce });
      return { signature, nounce, success: true };
    } catch {
      return giveUp({ message: 'User Cancelled' });
    }
  };

  const enrol = async (biometryType?: string): Promise<void> => {
    screen.setLoading(true);
    try {
      await deleteBiometricsKeys();
      const { allowDeviceCredentials } = screen.options();
      const publicKey = await biometrics.createKeys({ allowDeviceCredentials });
      if (!publicKey) return void giveUp({ message: 'Create Keys Failed' });
      const confirmation = await authenticateBiometrics({ biometryType, publicKey });
      // A key that the server does not know would only fail at the next sign-in.
      if (!confirmation.success) await deleteBiometricsKeys();
    } catch (error) {
      giveUp(error);
    }
  };

  /** The key lets its finger in for good: where the PIN has not just been entered, `askFirst` asks for it. */
  const createBiometricKeyPair = async (askFirst: (act: () => unknown) => unknown): Promise<void> => {
    // The start may be over before the question is answered.
    const { isGiven } = pinProof();
    const { available, biometryType } = await checkAvailableBiometrics();
    if (!available && !biometryType) return;
    const sensor = biometryType ?? '';
    const create = () => enrol(biometryType);
    showAlert(ALLOW_TITLE + sensor, `${sensor} Authentication`, [
      { text: 'Don’t Allow', onPress: () => giveUp({ message: 'Not Allow' }) },
      { text: 'Allow', onPress: () => void (isGiven ? create() : askFirst(create)) },
    ]);
  };

  return { checkAvailableBiometrics, authenticateBiometrics, createBiometricKeyPair, deleteBiometricsKeys };
};
