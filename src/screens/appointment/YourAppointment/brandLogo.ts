import type { HospitalAccount } from '@/services/types/core';

const MAIN: number = require('@/assets/images/mock/sorvana.png');
const SECOND: number = require('@/assets/images/mock/belmoraSignIn.png');

/** Stands in for a hospital's own logo. */
export const brandLogo = (account?: Pick<HospitalAccount, 'group'> | null): number =>
  account?.group === 'bm' ? SECOND : MAIN;
