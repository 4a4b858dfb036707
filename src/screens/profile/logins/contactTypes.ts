import type { ContactType } from '@/services/types/signIn';
import type { ContactProvider } from '../params';

/** What the sign-in calls the same contacts. */
export const CONTACT_TYPES: Record<ContactProvider, ContactType> = { mobile_no: 'phone', email: 'email' };
