import { ofSession } from '@/services/session';
import type { Invoice } from '@/services/types/payment';

/** Bills of which the person has read on the result's own screen that they are paid: nobody needs to hear it twice. */
export const paidBills = ofSession(() => new Set<Invoice['id'] | undefined>());
