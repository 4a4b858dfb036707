/*
 * Lists earlier package orders for two of the persons, as functions so that the dates are worked
 * out at each call. The other names have no entry, so a reader has to allow for undefined.
 */
import type { PackageOrderStatus } from '@/services/types/package';
import { at } from '../time';
import type { PersonName } from './people';

export interface OrderDraft {
  /** The buyer's hospital record. */
  record: number;
  status: PackageOrderStatus;
  created_at: string;
  /**
   * `item` is the id of a package item: the package id times ten plus the item's place. So 4131 is
   * the second item of package 413.
   */
  lines: { item: number; qty: number }[];
}

/** What people have bought before, the newest first. */
export const ordersOf: Partial<Record<PersonName, () => OrderDraft[]>> = {
  // Sorted within each record: three orders of 9001, then the one of 9002.
  adult: () => [
    { record: 9001, status: 'paid', created_at: at(-6, '14:20'), lines: [{ item: 4020, qty: 1 }] },
    {
      record: 9001,
      status: 'payment_pending',
      created_at: at(-9, '09:05'),
      lines: [
        { item: 4080, qty: 1 },
        { item: 4070, qty: 2 },
      ],
    },
    { record: 9001, status: 'payment_cancelled', created_at: at(-41, '19:48'), lines: [{ item: 4060, qty: 1 }] },
    { record: 9002, status: 'paid', created_at: at(-30, '11:11'), lines: [{ item: 4030, qty: 4 }] },
  ],
  longNames: () => [
    {
      record: 9011,
      status: 'paid',
      created_at: at(-2, '08:30'),
      lines: [
        { item: 4130, qty: 10 },
        { item: 4131, qty: 1 },
      ],
    },
    { record: 9011, status: 'payment_failed', created_at: at(-3, '08:30'), lines: [{ item: 4131, qty: 1 }] },
  ],
};
