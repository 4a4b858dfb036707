import { ofSession } from '@/services/session';

/** Whether the PIN has been entered right, or set, since the sign-in. It says nothing of who holds the phone later. */
export const pinProof = ofSession(() => ({ isGiven: false }));
