/*
 * Stands in for a phone's biometrics in a browser, with an RSA pair from Web Crypto, the private
 * half kept in IndexedDB, and a dialog as the sensor. createKeys stores the private key and hands
 * out the public one; sign later fetches the stored key, asks the person and only then signs.
 * Storage goes through one shared connection that is opened at first use.
 */
import { showAlert } from '../alert';
import type { Biometrics } from './types';

export type { Biometrics, BiometricSensor, Signed } from './types';

/**
 * A dialog stands in for the sensor: "Confirm" is the right finger, "Cancel" none. A page that sets
 * `vitaroBiometrics` to "FaceID" has another sensor, with "None" it has none.
 */
const sensorType = (): string => (globalThis as { vitaroBiometrics?: string }).vitaroBiometrics ?? 'TouchID';

const DATABASE = 'vitaro-biometrics';
const TABLE = 'keys';
const KEY = 'private';
const ALGORITHM = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };

const finished = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const open = (): Promise<IDBDatabase> => {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
  return finished(request);
};

let database: Promise<IDBDatabase> | undefined;

/**
 * Gives a fresh store for each request, since an IndexedDB transaction ends by itself once nothing
 * is pending in it. Only the connection is kept.
 */
const table = async (): Promise<IDBObjectStore> => {
  database ??= open();
  return (await database).transaction(TABLE, 'readwrite').objectStore(TABLE);
};

const findKey = async (): Promise<CryptoKey | undefined> => finished((await table()).get(KEY));

/**
 * Passes every byte as an argument of its own, which suits the few hundred bytes of a key or
 * signature but not large data.
 */
const base64 = (bytes: ArrayBuffer): string => btoa(String.fromCharCode(...new Uint8Array(bytes)));

const confirm = (message: string): Promise<boolean> =>
  new Promise((resolve) => {
    showAlert(sensorType(), message, [
      { text: 'Confirm', onPress: () => resolve(true) },
      { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
    ]);
  });

export const biometrics: Biometrics = {
  async sensor() {
    const type = sensorType();
    return type === 'None' ? { available: false } : { available: true, biometryType: type };
  },
  keysExist: async () => !!(await findKey()),
  async createKeys() {
    // The false keeps the private key from being exported, though it can still be stored and used.
    // The public key can be exported regardless, which the spki step below needs.
    const { publicKey, privateKey } = await crypto.subtle.generateKey(
      { ...ALGORITHM, modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]) },
      false,
      ['sign', 'verify'],
    );
    await finished((await table()).put(privateKey, KEY));
    return base64(await crypto.subtle.exportKey('spki', publicKey));
  },
  async deleteKeys() {
    await finished((await table()).delete(KEY));
  },
  async sign({ promptMessage, payload }) {
    const key = await findKey();
    // Comes before the dialog, so that nobody is asked to confirm what can't be signed.
    if (!key || sensorType() === 'None') return { outcome: 'unavailable' };
    if (!(await confirm(promptMessage))) return { outcome: 'cancelled' };
    const signature = await crypto.subtle.sign(ALGORITHM, key, new TextEncoder().encode(payload));
    return { outcome: 'done', signature: base64(signature) };
  },
};
