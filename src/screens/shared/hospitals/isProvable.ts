import type { RecordHolder } from '@/services/types/signIn';

/** A record is proven by a code to the phone number that the hospital holds. Some hospitals hold none. */
export const isProvable = ({ patient }: RecordHolder = {}): boolean => !!patient?.masked_mobile_no?.md5;
