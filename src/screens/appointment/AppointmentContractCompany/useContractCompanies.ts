import { useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { type BookingRecord, bookingPatient, hospitalOf, isChosen } from '@/screens/shared/appointments/booking';
import { contractCompanyService } from '@/services/contractCompanyService';
import type { ContractCompany } from '@/services/types/appointment';
import type { ApiResult, Id } from '@/services/types/core';
import { useDebounce } from '@/utils/useDebounce';
import { type ContractCompanyEntry, entriesOf } from './companies';

const TYPING_MS = 1500;

interface Employee {
  patientId?: Id;
  memberId?: Id;
  /** Of a patient record that is too new to have companies of its own. */
  newAt?: string;
}

const getListContractCompanyByID = async (
  { patientId, memberId, newAt }: Employee,
  keyword: string,
): Promise<ApiResult<ContractCompany[]>> => {
  const search = keyword && { keyword };
  const reply = await contractCompanyService.GET_MY_CONTRACT_COMPANY_LIST(patientId ?? '', {
    is_all_company: true,
    force: true,
    ...search,
    ...(memberId && { member_id: memberId }),
  });
  if (reply.success) return { ...reply, data: reply.data ?? [] };
  if (newAt === undefined) return reply;
  return contractCompanyService.GET_MY_CONTRACT_COMPANY_LIST_BY_ACCOUNT_KEY(newAt, { ...search, is_active: true });
};

/** The companies that may pay, with the one that the record holds. */
export const useContractCompanies = ({ booking, change }: BookingRecord) => {
  const [keyword, setKeyword] = useState('');
  const settled = useDebounce(keyword.trim(), TYPING_MS);
  /** An emptied box counts at once. */
  const query = keyword.trim() && settled;
  const [employee] = useState<Employee>(() => ({
    ...bookingPatient(booking),
    newAt: isChosen(booking.otherPatient) ? (hospitalOf(booking)?.key ?? '') : undefined,
  }));
  const all = useLoad(getListContractCompanyByID, [employee, ''], { card: true });
  const found = useLoad(getListContractCompanyByID, query && [employee, query], { card: true });
  useOnReturn(() => void all.refresh());
  const list = query ? found : all;

  /** Nothing is kept of it until it is confirmed. */
  const [marked, setMarked] = useState<{ in: string; id?: Id }>();
  const chosen = booking.contract_company_id ?? '';
  const known = booking.contract_company_name ? { id: chosen, name: booking.contract_company_name } : undefined;
  /** A move can name the hospital another company, but not take back the one that it has. */
  const [isBound] = useState(!!booking.appointmentID && !!chosen);
  const rowsOf = (companies: ContractCompany[] = [], id?: Id) =>
    companies.length ? entriesOf(companies, id).filter((row) => !isBound || row.id !== undefined) : [];

  return {
    keyword,
    setKeyword,
    listContractCompanyId:
      list.data && rowsOf(list.data, marked?.in === query ? (marked.id ?? '') : query ? undefined : chosen),
    isLoading: list.isLoading,
    retry: list.reload,
    /** What the card shows: the company that goes out, also when the list does not have it, or has not come. */
    shown: rowsOf(all.data, chosen).find(({ isCheck }) => isCheck) ?? known,

    handleIsCheck: ({ id }: ContractCompanyEntry) => setMarked({ in: query, id }),

    handleSubmit: (entry: ContractCompanyEntry) => {
      change({ item_4: 'SELFPAY', contract_company_id: entry.id ?? '', contract_company_name: entry.name });
    },

    /** What was marked but not confirmed goes. */
    forget: () => {
      setKeyword('');
      setMarked(undefined);
    },
  };
};
