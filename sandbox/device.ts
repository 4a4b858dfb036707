import type { Sandbox } from '.';
import { shell } from './pages';
import { personNamed, startSession } from './world';

interface DeviceOptions {
  /** Also leaves a session on the device, which lets a single screen be opened without the way in. */
  signedIn?: boolean;
  /** Where to go afterwards; "" stays. */
  next?: string | null;
  /** Instead of the person's own. */
  language?: string | null;
}

/** Runs in the page. The entries lie where the app's stores for the browser keep them. */
const setUp = async (entries: Record<string, string>, secrets: Record<string, string>): Promise<void> => {
  const finished = <T>(request: IDBRequest<T>): Promise<T> =>
    new Promise((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });

  localStorage.clear();
  for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);

  const databases = await indexedDB.databases();
  await Promise.all(databases.map(({ name }) => finished(indexedDB.deleteDatabase(name!))));
  if (!Object.keys(secrets).length) return;
  const request = indexedDB.open('vitaro-secure', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
    request.result.createObjectStore('entries');
  };
  const database = await finished(request);
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const put = (store: string, name: string, value: unknown) =>
    finished(database.transaction(store, 'readwrite').objectStore(store).put(value, name));
  await put('keys', 'entries', key);
  for (const [name, value] of Object.entries(secrets)) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));
    await put('entries', name, { iv, data });
  }
  database.close();
};

const literal = (value: unknown): string => JSON.stringify(value).replaceAll('<', '\\u003c');

/** What the device that the scenario speaks of keeps, in its store and in its safe. */
export const deviceOf = (sandbox: Sandbox, { signedIn, language }: DeviceOptions = {}) => {
  const world = sandbox.world();
  const { remembers } = sandbox.scenario();
  const person = remembers && personNamed(world, remembers);
  const entries: Record<string, string> = language ? { userPreferredLanguage: language } : {};
  const secrets: Record<string, string> = {};
  if (person) {
    const userPersist = {
      userHapPin: String(!!person.pin),
      current_patient_id: person.defaultPatient ?? false,
      announcementTimeStamp: '',
    };
    if (language) person.profile = { ...person.profile, preferred_language: language };
    entries.user_uuid = person.uuid;
    entries.userPreferredLanguage = person.profile?.preferred_language ?? 'th';
    entries['persist:rootStore'] = JSON.stringify({
      userPersist: JSON.stringify(userPersist),
      _persist: JSON.stringify({ version: -1, rehydrated: true }),
    });
    if (signedIn) secrets.vt_token = startSession(world, person, { provider: person.logins[0].provider }).token;
  }
  return { entries, secrets };
};

/** A page that makes this browser that device. */
export const devicePage = (sandbox: Sandbox, { next, ...options }: DeviceOptions): string => {
  const { entries, secrets } = deviceOf(sandbox, options);
  const target = next === '' || next?.startsWith('/') ? next : '/';
  return shell(
    'Vitaro sandbox',
    `<p id="state">Preparing this device…</p>
<script>
  // The compiler of some runners wraps functions in this helper.
  const __name = (value) => value;
  (${setUp.toString()})(${literal(entries)}, ${literal(secrets)}).then(
    () => ${target ? `location.replace(${literal(target)})` : `(document.getElementById('state').textContent = 'Ready')`},
    (error) => (document.getElementById('state').textContent = 'Failed: ' + error),
  );
</script>`,
  );
};
