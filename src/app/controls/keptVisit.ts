import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import type { User } from '@/services/types/core';
import { NO_VISIT, type VisitState } from '@/store/visit';

const storage = createKeychainStorage();

interface Kept {
  person: User['uuid'];
  visit: VisitState;
}

/** The phone's sealed entries are small: no more than finds the visit again. */
const inShort = ({ place, wish, sending, visits }: VisitState): VisitState => {
  const { clinic, device_id, mqtt } = place?.currentSession ?? {};
  const { id, fname, lname } = place?.currentVisit ?? {};
  return {
    ...NO_VISIT,
    place: id
      ? {
          currentSession: { clinic: clinic && { id: clinic.id }, device_id, mqtt },
          currentVisit: { id, fname, lname },
          openedAt: place?.openedAt,
        }
      : undefined,
    wish,
    sending,
    visits,
  };
};

/** One after the other: the last word holds. */
let work: Promise<unknown> = Promise.resolve();

/** A phone that is short of memory ends the app in the middle of a visit. The entry goes with the session. */
export const keptVisit = {
  write: (person: User['uuid'] | undefined, visit: VisitState): void => {
    const store = () =>
      person && visit.place
        ? storage.setItem(ENTRY.VISIT, JSON.stringify({ person, visit: inShort(visit) } satisfies Kept))
        : storage.removeItem(ENTRY.VISIT);
    work = work.then(store).catch(() => console.warn('The visit will not outlive the app.'));
  },
  read: async (person: User['uuid']): Promise<VisitState | undefined> => {
    await work;
    try {
      const kept = JSON.parse((await storage.getItem(ENTRY.VISIT)) ?? 'null') as Kept | null;
      return kept?.person === person ? { ...NO_VISIT, ...kept.visit } : undefined;
    } catch {
      return undefined;
    }
  },
};
