/** A device that the previous generation of the app has been used on. */
import type { Page } from '@playwright/test';
import { currentRoute } from './inside';

/** Leaves that generation's login on the device, where the app's secure store for the browser keeps its entries. */
export const leavePreviousLogin = (page: Page, person: string): Promise<void> =>
  page.evaluate(async (token) => {
    const finished = <T>(request: IDBRequest<T>): Promise<T> =>
      new Promise((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const request = indexedDB.open('vitaro-secure', 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore('keys');
      request.result.createObjectStore('entries');
    };
    const database = await finished(request);
    const store = (name: string) => database.transaction(name, 'readwrite').objectStore(name);
    let key: CryptoKey | undefined = await finished(store('keys').get('entries'));
    if (!key) {
      key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
      await finished(store('keys').put(key, 'entries'));
    }
    const state = JSON.stringify({ pincodeReducer: JSON.stringify({ pinData: { token } }) });
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(state));
    await finished(store('entries').put({ iv, data }, 'com.vitaro.approot'));
    database.close();
  }, `previous:${person}`);

declare const inside: () => { navigation?: { reset(state: object): void } };

/** Nothing in the app leads to this screen yet. */
export const openMigration = async (page: Page): Promise<void> => {
  await currentRoute(page);
  await page.evaluate(() => inside().navigation?.reset({ index: 0, routes: [{ name: 'LoginMigrate' }] }));
};
