import { storage } from '@/platform/storage';
import type { Invoice, Payment } from '@/services/types/payment';

type Id = Invoice['id'];

export interface Begun {
  /** Absent while no answer has come. */
  payment?: Payment['id'];
  /** What was asked for, without the card. */
  request: string;
  /** The bank has the card. There is no page on which the person could still stop it. */
  isCharged: boolean;
  at: number;
}

const ENTRY = 'begun_payments';
const DAY_MS = 86_400_000;

const read = async (): Promise<Record<string, Begun[]>> => {
  try {
    return JSON.parse((await storage.getItem(ENTRY)) ?? '{}');
  } catch {
    return {};
  }
};

const change = async (invoice: Id, next: (begun: Begun[]) => Begun[]): Promise<void> => {
  const all = await read();
  const changed = Object.entries({ ...all, [invoice]: next(all[invoice] ?? []) })
    .map(([id, begun]) => [id, begun.filter(({ at }) => Date.now() - at < DAY_MS)] as const)
    .filter(([, begun]) => begun.length);
  // A full phone must not keep anybody from paying.
  await storage.setItem(ENTRY, JSON.stringify(Object.fromEntries(changed))).catch(() => undefined);
};

/**
 * The payments of a bill whose outcome this phone has not heard. They outlive the checkout and the app itself, which
 * the system may end while the person is in the banking app: whoever returns must not pay a second time.
 */
export const begunPayments = {
  of: async (invoice: Id): Promise<Begun[]> => (await read())[invoice] ?? [],
  /** In place of the one without an answer. */
  keep: (invoice: Id, begun: Omit<Begun, 'at'>) =>
    change(invoice, (before) => [
      ...before.filter(({ payment }) => payment !== undefined),
      { ...begun, at: Date.now() },
    ]),
  forget: (invoice: Id, forgotten?: Payment['id']) =>
    change(invoice, (before) => before.filter(({ payment }) => payment !== forgotten)),
};
