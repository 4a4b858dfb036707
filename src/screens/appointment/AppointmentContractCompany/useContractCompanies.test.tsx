import { act } from '@testing-library/react-native';
import { useBooking } from '@/screens/shared/appointments/booking';
import { contractCompanyService } from '@/services/contractCompanyService';
import type { ContractCompany } from '@/services/types/appointment';
import { store } from '@/store';
import { type AppointmentSteps, getSteps, setSteps } from '@/store/appointment';
import { modalError, resetAllModal } from '@/store/modal';
import { renderScreenHook } from '@/testing/screen';
import { entriesOf } from './companies';
import { useContractCompanies } from './useContractCompanies';

jest.mock('@/hooks/useOnReturn', () => ({ useOnReturn: () => undefined }));

const company = (id: number, is_can_checkup: boolean, is_active = true): ContractCompany => ({
  id,
  name: `Company ${id}`,
  is_can_checkup,
  is_active,
});
const all = [company(4, false), company(3, true), company(2, true, false), company(1, true)];

const ofPatient = jest.spyOn(contractCompanyService, 'GET_MY_CONTRACT_COMPANY_LIST');
const ofHospital = jest.spyOn(contractCompanyService, 'GET_MY_CONTRACT_COMPANY_LIST_BY_ACCOUNT_KEY');

const open = async (booking: AppointmentSteps) => {
  store.dispatch(setSteps({ item_2: { key: 'sv1', group: 'sv', patient: { id: 1 } }, ...booking }));
  const { result } = renderScreenHook(() => useContractCompanies(useBooking()));
  await act(async () => undefined);
  return result;
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  ofPatient.mockResolvedValue({ success: true, data: all });
});

test.each<[string, string | number | undefined, unknown]>([
  ['none yet', '', 'ไม่ระบุ'],
  ['one that the server names as a text', '3', 'Company 3'],
  ['one that is no longer active', 2, undefined],
  ['nothing to mark, in a search', undefined, undefined],
])('check-ups stand first; the booking holds %s', (_, chosen, marked) => {
  const entries = entriesOf(all, chosen);
  expect(entries.map(({ id }) => id)).toEqual([undefined, 1, 3, 4]);
  expect(entries.find(({ isCheck }) => isCheck)?.name).toBe(marked);
});

test('a mark alone changes nothing; a confirmed company stands in the booking, and can be taken back', async () => {
  const companies = await open({ item_4: 'SSO', contract_company_id: 3 });
  const [none, first] = companies.current.listContractCompanyId!;
  act(() => companies.current.handleIsCheck(first));
  expect(companies.current.shown?.id).toBe(3);
  expect(getSteps(store.getState())).toMatchObject({ item_4: 'SSO', contract_company_id: 3 });

  act(() => companies.current.handleSubmit(first));
  expect(companies.current.shown?.id).toBe(1);
  expect(getSteps(store.getState())).toMatchObject({ item_4: 'SELFPAY', contract_company_id: 1 });

  act(() => companies.current.handleSubmit(none));
  expect(getSteps(store.getState()).contract_company_id).toBe('');
});

test('a company that the list no longer has is named as long as it goes out', async () => {
  const companies = await open({ contract_company_id: 2, contract_company_name: 'Company 2' });
  expect(companies.current.shown?.name).toBe('Company 2');
});

test('an appointment that is moved keeps its company or gets another one', async () => {
  const companies = await open({ contract_company_id: 3, appointmentID: 70 });
  expect(companies.current.listContractCompanyId?.map(({ id }) => id)).toEqual([1, 3, 4]);
});

test.each([
  ['a new record has the companies of its hospital', { otherPatient: { id: 8 } }, 8, false],
  ['a record of long standing does not', {}, 1, true],
])('when the patient’s list fails, %s', async (_, booking, patientId, isTold) => {
  jest.spyOn(console, 'warn').mockImplementation();
  ofPatient.mockResolvedValue({ success: false, status: 404 });
  ofHospital.mockResolvedValue({ success: true, data: all });
  const companies = await open(booking);
  expect(ofPatient).toHaveBeenCalledWith(patientId, { is_all_company: true, force: true });
  expect(companies.current.listContractCompanyId?.length).toBe(isTold ? undefined : 4);
  expect(modalError(store.getState()).isOpen).toBe(isTold);
});
