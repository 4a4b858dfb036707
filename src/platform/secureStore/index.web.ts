/*
 * Seals each value with AES-GCM and keeps it in IndexedDB under its service name. One object store
 * holds the single key, the other the sealed entries. Writing encrypts first and then stores;
 * reading fetches first and then decrypts. The connection and the key are each held as a promise
 * for the life of the page, and the first call that needs one starts it.
 */
import type { SecureStore } from './types';

export type { SecureStore } from './types';

/**
 * A browser has no credential store. The entries lie in the page's database, encrypted with a key
 * that the browser keeps and that no script can read out.
 */
const DATABASE = 'vitaro-secure';
const KEYS = 'keys';
const ENTRIES = 'entries';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const finished = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

/**
 * The stores are made only when a browser has no database of this version yet. Another store needs
 * a higher version number, or existing browsers never get it.
 */
const open = (): Promise<IDBDatabase> => {
  const request = indexedDB.open(DATABASE, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(KEYS);
    request.result.createObjectStore(ENTRIES);
  };
  return finished(request);
};

/**
 * Each call starts a new transaction, because IndexedDB ends one as soon as it has no request
 * waiting.
 */
const table = async (name: string, mode: IDBTransactionMode): Promise<IDBObjectStore> => {
  database ??= open();
  return (await database).transaction(name, mode).objectStore(name);
};

/**
 * It holds the promise, not the key, so calls that overlap wait for the same lookup.
 */
let sealingKey: Promise<CryptoKey> | undefined;

const findKey = async (): Promise<CryptoKey> => {
  const kept = await finished((await table(KEYS, 'readonly')).get('entries'));
  if (kept) return kept as CryptoKey;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  await finished((await table(KEYS, 'readwrite')).put(made, 'entries'));
  return made;
};

const key = (): Promise<CryptoKey> => (sealingKey ??= findKey());

export const secureStore: SecureStore = {
  async getItem(service) {
    const sealed = (await finished((await table(ENTRIES, 'readonly')).get(service))) as Sealed | undefined;
    if (!sealed) return null;
    const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await key(), sealed.data);
    return new TextDecoder().decode(opened);
  },
  async setItem(service, value) {
    // AES-GCM must not use an iv twice with the same key, so each write draws a new one and stores
    // it beside the data.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await key(), new TextEncoder().encode(value));
    const sealed: Sealed = { iv, data };
    await finished((await table(ENTRIES, 'readwrite')).put(sealed, service));
  },
  async removeItem(service) {
    await finished((await table(ENTRIES, 'readwrite')).delete(service));
  },
};
