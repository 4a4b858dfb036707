import type { ContractCompany } from '@/services/types/appointment';

/** A row of the list. The first one, without an id, stands for no company. */
export interface ContractCompanyEntry extends Partial<ContractCompany> {
  isCheck: boolean;
}

const NOT_SPECIFIED = { name: 'ไม่ระบุ' };

/** Companies that offer check-ups stand first. */
export const sortByCheckupFirst = (companies: ContractCompany[]): ContractCompany[] =>
  [...companies].sort((a, b) => Number(!!b.is_can_checkup) - Number(!!a.is_can_checkup) || Number(a.id) - Number(b.id));

/** The active companies under the row for none. `chosen`: the company of the booking; absent in a search. */
export const entriesOf = (companies: ContractCompany[], chosen?: string | number): ContractCompanyEntry[] =>
  [NOT_SPECIFIED, ...sortByCheckupFirst(companies.filter(({ is_active }) => is_active === true))].map(
    (company: Partial<ContractCompany>) => ({
      ...company,
      isCheck: chosen !== undefined && String(company.id ?? '') === String(chosen),
    }),
  );
