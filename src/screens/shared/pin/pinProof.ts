import { ofSession } from '@/services/session';

/**
 * Whether the PIN has just let the person in, or was set. It counts until the app opens: afterwards somebody else may
 * hold the phone. A code or an account proves less, for whoever holds the phone may read the message with the code.
 */
export const pinProof = ofSession(() => ({ isGiven: false }));
