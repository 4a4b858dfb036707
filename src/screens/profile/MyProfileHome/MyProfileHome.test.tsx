import { act } from '@testing-library/react-native';
import { changeLanguage, currentLanguage } from '@/lang';
import { contractCompanyService } from '@/services/contractCompanyService';
import type { HospitalAccount } from '@/services/types/core';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError } from '@/store/modal';
import { setCurrentHospital } from '@/store/userHospitals';
import { blur, focus, renderScreenHook } from '@/testing/screen';
import { profileMenu } from './menu';
import { useLanguageChoice } from './useLanguageChoice';
import { useMyProfileHome } from './useMyProfileHome';

test('calls and devices of the telemedicine brand show in its menu only', () => {
  const titles = (isOwn: boolean) =>
    profileMenu(isOwn, jest.fn()).flatMap(({ list }) => list.map(({ title }) => title));
  const own = titles(true);
  expect(titles(false).filter((title) => !own.includes(title))).toEqual([
    'myProfile.callHistory',
    'myProfile.connectIoT',
  ]);
});

describe('the language', () => {
  const update = jest.spyOn(userService, 'UPDATE_USER_PROFILE');
  const reload = jest.spyOn(userService, 'GET_USER');
  const sent = () => update.mock.calls.map(([{ preferred_language }]) => preferred_language);

  beforeEach(async () => {
    jest.clearAllMocks();
    reload.mockResolvedValue({ success: false });
    await changeLanguage('th');
  });

  test('changes at once, and the last of quick choices is the last that the server hears of', async () => {
    const answers: (() => void)[] = [];
    update.mockImplementation(() => new Promise((resolve) => answers.push(() => resolve({ success: true, data: {} }))));
    const { result } = renderScreenHook(useLanguageChoice);
    for (const isEnglish of [true, false, true, false]) {
      await act(async () => result.current.choose(isEnglish));
      expect(result.current.isEnglish).toBe(isEnglish);
    }
    expect(sent()).toEqual(['en']);
    await act(async () => answers[0]());
    await act(async () => answers[1]());
    expect(sent()).toEqual(['en', 'th']);
    expect(reload).toHaveBeenCalledTimes(1);
  });

  test('stays as chosen when it could not be saved, without a word', async () => {
    update.mockResolvedValue({ success: false, status: 500 });
    const { result } = renderScreenHook(useLanguageChoice);
    await act(async () => result.current.choose(true));
    expect(currentLanguage()).toBe('en');
    expect(result.current.isEnglish).toBe(true);
    expect(modalError(store.getState()).isOpen).toBe(false);
  });
});

test('the benefits of a company show only for the hospital record that has them', async () => {
  const hospital = (id: number) => ({ key: `sv${id}`, group: 'sv', patient: { id } }) as HospitalAccount;
  const companies = jest.spyOn(contractCompanyService, 'GET_MY_CONTRACT_COMPANY_LIST');
  companies.mockResolvedValue({ success: true, data: [{ name: 'Lotus' }] as never });
  store.dispatch(setCurrentHospital(hospital(1)));
  const { result } = renderScreenHook(useMyProfileHome);
  await act(async () => {});
  expect(result.current.hasCompanies).toBe(true);

  companies.mockResolvedValue({ success: false, status: 500 });
  await blur();
  await focus();
  expect(result.current.hasCompanies).toBe(true);
  await act(async () => void store.dispatch(setCurrentHospital(hospital(2))));
  expect(result.current.hasCompanies).toBe(false);
});
