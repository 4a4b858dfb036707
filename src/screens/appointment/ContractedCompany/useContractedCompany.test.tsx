import { act } from '@testing-library/react-native';
import { clinicService } from '@/services/clinicService';
import { contractCompanyService } from '@/services/contractCompanyService';
import { store } from '@/store';
import { getSteps, setSteps } from '@/store/appointment';
import { modalError } from '@/store/modal';
import { resetAllStates } from '@/store/loaders/resetAllStates';
import { setCurrentHospital } from '@/store/userHospitals';
import { moves, renderScreenHook } from '@/testing/screen';
import { useContractedCompany } from './useContractedCompany';

jest.mock('@/services/clinicService', () => ({ clinicService: { GET_CLINICS_LIST_BY_ACCOUNT_KEY: jest.fn() } }));
jest.mock('@/services/contractHospitalService', () => ({
  contractHospitalService: {
    GET_CONTRACT_HOSPITAL: async (key: string) => ({ success: true, data: { contact_number: `phone of ${key}` } }),
  },
}));
jest.mock('@/services/contractCompanyService', () => ({
  contractCompanyService: {
    GET_MY_CONTRACT_COMPANY_LIST: jest.fn(),
    GET_PACKAGE_BY_PATIENT_ID_CONTRACT_COMPANY: jest.fn(),
  },
}));
const clinics = clinicService.GET_CLINICS_LIST_BY_ACCOUNT_KEY as jest.Mock;
const companies = contractCompanyService.GET_MY_CONTRACT_COMPANY_LIST as jest.Mock;
const benefits = contractCompanyService.GET_PACKAGE_BY_PATIENT_ID_CONTRACT_COMPANY as jest.Mock;

const FAILURE = { success: false };
const found = (data: unknown) => ({ success: true, data });
const hospital = { key: 'sv1', group: 'sv' as const, patient: { id: 9001, hn: '1-1' } };
const river = { id: 1, name: 'River', code: 'A', account_key: 'sv1' };
const lotus = { id: 2, name: 'Lotus', code: 'A', account_key: 'sv1' };

const open = async () => {
  const { result } = renderScreenHook(useContractedCompany);
  await act(async () => {});
  return result;
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  store.dispatch(resetAllStates());
  store.dispatch(setCurrentHospital(hospital));
  companies.mockResolvedValue(found([river, lotus]));
  benefits.mockImplementation(async (_, id) => found({ [`of ${id}`]: [{ name: 'Ultrasound' }] }));
});

test('the chosen company stays chosen when the person comes back', async () => {
  const screen = await open();
  expect(screen.current).toMatchObject({ selected: river, contactNumber: 'phone of sv1' });
  await act(() => screen.current.select(lotus));
  await act(() => screen.current.reload());
  expect(screen.current).toMatchObject({ selected: lotus, benefits: { listAdditional: [{ key: 'of 2' }] } });
});

test.each([
  ['the list of companies', companies],
  ['the benefits', benefits],
])('%s can be asked for again after a failure', async (_, request) => {
  request.mockResolvedValueOnce(FAILURE);
  const screen = await open();
  expect(screen.current).toMatchObject({ hasFailed: true, benefits: undefined });
  await act(() => screen.current.reload());
  expect(screen.current).toMatchObject({ hasFailed: false, selected: river, benefits: expect.anything() });
});

test('nobody waits for the benefits of a company that is not there', async () => {
  companies.mockResolvedValue(found([]));
  expect((await open()).current.benefits).toEqual({ listProgram: [], listAdditional: [] });
  act(() => void store.dispatch(setCurrentHospital('')));
  expect((await open()).current.benefits).toBeDefined();
});

const clinic = { id: 7, is_company_checkup: true };
test.each([
  ['no check-up clinic', [{ id: 8, is_company_checkup: false }], 'AppointmentStep5', undefined],
  ['one with doctors', [{ ...clinic, doctors: [{ id: 1 }] }], 'AppointmentStep7', 7],
  ['one that names no doctors', [clinic], 'AppointmentStep7', 7],
  ['one without doctors', [{ ...clinic, doctors: [] }], 'AppointmentStep6', 7],
  ['two', [clinic, { ...clinic, id: 9 }], 'AppointmentStep6', undefined],
])('a check-up at a hospital with %s', async (_, list, route, clinicId) => {
  store.dispatch(setSteps({ selectMember: { id: 3 } }));
  clinics.mockResolvedValue(found(list));
  const screen = await open();
  await act(() => screen.current.handleByPassContractAppointment());
  expect(moves).toEqual([['navigate', route]]);
  const { item_5, selectMember, ...steps } = getSteps(store.getState());
  expect([item_5 && item_5.id, selectMember]).toEqual([clinicId, undefined]);
  expect(steps).toMatchObject({
    item_2: hospital,
    item_4: 'SELFPAY',
    is_company_checkup: route !== 'AppointmentStep5',
    contract_company_id: 1,
  });
});

test('a failed search for clinics is told and books nothing', async () => {
  clinics.mockResolvedValue(FAILURE);
  const screen = await open();
  await act(() => screen.current.handleByPassContractAppointment());
  expect(modalError(store.getState()).isOpen).toBe(true);
  expect(moves).toEqual([]);
});
