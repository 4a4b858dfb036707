import { useCallback, useEffect, useRef, useState } from 'react';
import { useOnReturn } from '@/hooks/useOnReturn';
import { type Booking, bookingPatient, hospitalOf, isChosen, useBooking } from '@/screens/shared/appointments/booking';
import { contractCompanyService } from '@/services/contractCompanyService';
import type { ContractCompany } from '@/services/types/appointment';
import type { ApiResult } from '@/services/types/core';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { useDebounce } from '@/utils/useDebounce';
import { type ContractCompanyEntry, entriesOf } from './companies';

const TYPING_MS = 1500;

/** The companies that the hospital works with, for a patient record that is too new to have any. */
const handleReCheckListCompany = (booking: Booking, keyword: string) =>
  contractCompanyService.GET_MY_CONTRACT_COMPANY_LIST_BY_ACCOUNT_KEY(hospitalOf(booking)?.key ?? '', {
    ...(keyword && { keyword }),
    is_active: true,
  });

const askFor = async (booking: Booking, keyword: string): Promise<ApiResult<ContractCompany[]>> => {
  const { patientId, memberId } = bookingPatient(booking);
  const reply = await contractCompanyService.GET_MY_CONTRACT_COMPANY_LIST(patientId ?? '', {
    is_all_company: true,
    force: true,
    ...(keyword && { keyword }),
    ...(memberId && { member_id: memberId }),
  });
  return reply.success || !isChosen(booking.otherPatient) ? reply : handleReCheckListCompany(booking, keyword);
};

/** `defaultContractCompanyValue`: the company that the booking holds. */
export const useContractCompanies = (defaultContractCompanyValue?: string | number) => {
  const dispatch = useAppDispatch();
  const { read, change } = useBooking();
  const [keyword, setKeyword] = useState('');
  const settled = useDebounce(keyword.trim(), TYPING_MS);
  /** An emptied box counts at once. */
  const query = keyword.trim() && settled;
  const [listContractCompanyId, setList] = useState<ContractCompanyEntry[]>();
  /** What the card shows. */
  const [shown, setShown] = useState<ContractCompanyEntry>();
  const [answered, setAnswered] = useState<string>();
  const chosen = useRef(defaultContractCompanyValue);
  useEffect(() => {
    chosen.current = defaultContractCompanyValue;
  });
  const asked = useRef(0);

  const getListContractCompanyByID = useCallback(async () => {
    const own = (asked.current += 1);
    const reply = await askFor(read(), query);
    if (own !== asked.current) return;
    setAnswered(query);
    if (!reply.success) {
      dispatch(tellFailure());
      return;
    }
    const entries = reply.data?.length ? entriesOf(reply.data, query ? undefined : (chosen.current ?? '')) : [];
    setList(entries);
    if (!query && entries.length) setShown(entries.find(({ isCheck }) => isCheck));
  }, [query, read, dispatch]);

  useEffect(() => {
    void getListContractCompanyByID();
    return () => {
      asked.current += 1;
    };
  }, [getListContractCompanyByID]);
  useOnReturn(() => void getListContractCompanyByID());

  return {
    keyword,
    setKeyword,
    listContractCompanyId,
    isLoading: answered !== query,
    shown,
    retry: getListContractCompanyByID,

    handleIsCheck: (pressed: ContractCompanyEntry) =>
      setList((before) => before?.map((entry) => ({ ...entry, isCheck: entry.id === pressed.id }))),

    handleSubmit: (entry: ContractCompanyEntry) => {
      setShown(entry);
      change({ item_4: 'SELFPAY', contract_company_id: entry.id ?? '' });
    },

    /** What was marked but not confirmed goes. */
    forget: () => {
      setKeyword('');
      setList((before) => before?.map((entry) => ({ ...entry, isCheck: !!shown && entry.id === shown.id })));
    },
  };
};
