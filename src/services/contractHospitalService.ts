/*
 * Fetches an account's hospital contact and returns the client's result directly, not through
 * record.
 */
import { apiClient } from './apiClient';
import { path } from './path';
import type { HospitalContact } from './types/home';

export const contractHospitalService = {
  GET_CONTRACT_HOSPITAL: (accountKey: string) =>
    apiClient.get<HospitalContact>(path`/user-api/accounts/${accountKey}/contact`),
};
