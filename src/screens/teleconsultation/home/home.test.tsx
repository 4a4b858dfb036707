import { act } from '@testing-library/react-native';
import { apiClient } from '@/services/apiClient';
import { appointmentService } from '@/services/appointmentService';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import { ombrixService } from '@/services/ombrixService';
import { tokens } from '@/services/tokens';
import { store } from '@/store';
import { getForceAppointment, setIsForceAppointment } from '@/store/appointmentNews';
import { userState } from '@/store/user';
import { renderScreenHook } from '@/testing/screen';
import { offsetUnder, staysLifted } from './sheetOffset';
import { useQarHome } from './useQarHome';

test.each([
  ['lifted a little', -140, -1, 110, false],
  ['lifted far enough', -160, -1, 90, true],
  ['lifted beyond the top', -400, -1, 20, true],
  ['pulled down while it is up', -160, 1, 250, false],
  ['pulled below its place', 90, 0, 250, false],
])('a sheet that is %s', (_, translationY, velocityY, offset, isLifted) => {
  const held = offsetUnder({ translationY, velocityY }, { rest: 250, highest: 20 });
  expect([held, staysLifted(held, 1000)]).toEqual([offset, isLifted]);
});

describe('opening the home', () => {
  const steps: string[] = [];
  const doctor = { id: 7 };
  const appointments = jest.spyOn(appointmentService, 'GET_MY_APPOINTMENTS');
  const login = jest.spyOn(apiClient, 'postQar');

  beforeEach(() => {
    steps.length = 0;
    appointments.mockReset().mockResolvedValue({ success: true, data: [] });
    login.mockReset().mockResolvedValue({ success: true, data: {}, token: 'T' });
    jest.spyOn(ClientTokenManager, 'GENERATE_AUTH_SERVICE').mockResolvedValue({ code: 'C' });
    jest.spyOn(tokens, 'setQAR_Ombrix_Token').mockImplementation(async (token) => {
      steps.push(`stored ${token}`);
    });
    jest.spyOn(ombrixService, 'GET_CLINIC_BY_ACCOUNT_GROUP').mockResolvedValue({ success: false, status: 500 });
    jest.spyOn(ombrixService, 'GET_DOCTORS_LIST_BY_ACCOUNTGROUP_KEY').mockImplementation(async () => {
      steps.push('asked for doctors');
      return { success: true, data: [doctor] };
    });
  });

  const open = async () => {
    const { result } = renderScreenHook(useQarHome);
    await act(async () => {});
    return result;
  };

  test('the platform is asked with its own token; what could be loaded shows beside the failure', async () => {
    const { current } = await open();
    expect(login.mock.lastCall?.slice(0, 2)).toEqual([
      '/patient-api/account_groups/sbg/login',
      { provider: 'QAR_SSO', code: 'C' },
    ]);
    expect(userState(store.getState()).ombrixUser).toEqual({ authCode: 'C' });
    expect(steps).toEqual(['stored T', 'asked for doctors']);
    expect(current.platform).toMatchObject({ doctors: [doctor], clinics: undefined, hasFailed: true });
  });

  test('a refused login leaves the token alone, and another try can succeed', async () => {
    login.mockResolvedValueOnce({ success: false, status: 500 });
    const result = await open();
    expect(steps).toEqual([]);
    expect(result.current.platform.hasFailed).toBe(true);
    await act(async () => result.current.reload());
    expect(result.current.platform.doctors).toEqual([doctor]);
  });

  test('a double tap opens the ways to a doctor, and a tap beside them closes them at once', async () => {
    const result = await open();
    act(() => result.current.togglePanel());
    act(() => result.current.togglePanel());
    expect(result.current.isPanelOpen).toBe(true);
    act(() => result.current.closePanel());
    expect(result.current.isPanelOpen).toBe(false);
  });

  test('outdated appointments are asked for anew until that succeeds', async () => {
    store.dispatch(setIsForceAppointment(true));
    appointments.mockResolvedValueOnce({ success: false, status: 500 });
    await open();
    expect(getForceAppointment(store.getState())).toBe(true);
    await open();
    expect(appointments.mock.calls).toEqual([[{ force: true }], [{ force: true }]]);
    expect(getForceAppointment(store.getState())).toBe(false);
  });
});
