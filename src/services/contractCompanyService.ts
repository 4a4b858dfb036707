/*
 * Reads contract companies and the package that belongs to one of them. The two lists return the
 * same type but start from different owners, an account key or a patient id, and take an optional
 * query.
 */
import { parseQueryString, type QueryValues } from '@/utils/query';
import { list, record } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { CompanyPackage, ContractCompany } from './types/appointment';
import type { Id } from './types/core';

export const contractCompanyService = {
  GET_MY_CONTRACT_COMPANY_LIST_BY_ACCOUNT_KEY: (accountKey: string, query?: QueryValues) =>
    list(
      apiClient.get<ContractCompany[]>(
        path`/user-api/accounts/${accountKey}/contract_companies` + parseQueryString(query),
      ),
    ),
  GET_MY_CONTRACT_COMPANY_LIST: (patientId: Id, query?: QueryValues) =>
    list(
      apiClient.get<ContractCompany[]>(
        path`/user-api/patients/${patientId}/contract_companies` + parseQueryString(query),
      ),
    ),
  // Needs both ids, since the package is looked up for this patient within this company, and takes
  // no query.
  GET_PACKAGE_BY_PATIENT_ID_CONTRACT_COMPANY: (patientId: Id, contractCompanyId: Id) =>
    record(
      apiClient.get<CompanyPackage>(path`/user-api/patients/${patientId}/contract_companies/${contractCompanyId}`),
    ),
};
