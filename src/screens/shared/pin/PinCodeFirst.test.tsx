import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { changeLanguage } from '@/lang';
import { biometrics } from '@/platform/biometrics';
import { storage } from '@/platform/storage';
import { LoginService } from '@/services/LoginService';
import type { ApiResult } from '@/services/types/core';
import { store, storeOf } from '@/store';
import { modalPinFirst, openModalPinFirst, resetAllModal } from '@/store/modal';
import { setUserHasPin, setWrongPins } from '@/store/userPersist';
import { moves, renderScreen, renderScreenHook } from '@/testing/screen';
import { front } from '@/utils/front';
import { settings } from '@/utils/settings';
import PinCodeFirst from './PinCodeFirst';
import { usePinFirst } from './usePinFirst';

const OK: ApiResult = { success: true, data: {} };
const verify = jest.spyOn(LoginService, 'POST_VERIFY_LOGIN');
const share = jest.fn();

const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const typePin = async () => {
  for (const digit of '123456') await press(digit);
};
const open = async () => {
  store.dispatch(openModalPinFirst(share));
  renderScreen(<PinCodeFirst />);
  await act(async () => undefined);
};

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  store.dispatch(setWrongPins(0));
  await changeLanguage('en');
});

test('what waits for the PIN happens once it was right, and never once the person has turned back', async () => {
  verify.mockResolvedValue(OK);
  await open();
  await typePin();
  expect(share).toHaveBeenCalledTimes(1);
  expect(modalPinFirst(store.getState())).toBeUndefined();

  let answer = (_: ApiResult) => {};
  verify.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await open();
  await typePin();
  await press('Back');
  await act(async () => answer(OK));
  expect(share).toHaveBeenCalledTimes(1);
});

test('what waits for the PIN opens nothing over a doctor who calls meanwhile', () => {
  const stand = (...names: string[]) => {
    front.follow(() => ({ routes: names.map((name) => ({ key: name, name })) }));
    act(front.changed);
  };
  stand('Shown');
  renderScreenHook(usePinFirst).result.current(share);
  const proven = modalPinFirst(store.getState());
  stand('Shown', 'ConfereceCall');
  proven?.();
  expect(share).not.toHaveBeenCalled();
  stand('Shown');
  expect(share).toHaveBeenCalledTimes(1);
  front.follow(() => undefined);
});

test('whoever has forgotten the PIN is led to a new one', async () => {
  await open();
  await act(async () => void fireEvent.press(screen.getByText(/forgot/i)));
  expect(modalPinFirst(store.getState())).toBeUndefined();
  expect(moves).toEqual([['navigate', 'ListAccountsForgetPin']]);
  expect(share).not.toHaveBeenCalled();
});

test('the finger that opens the records counts for it', async () => {
  jest.spyOn(biometrics, 'keysExist').mockResolvedValue(true);
  jest.spyOn(biometrics, 'sensor').mockResolvedValue({ available: true, biometryType: 'TouchID' });
  jest.spyOn(biometrics, 'sign').mockResolvedValue({ outcome: 'done', signature: 'signed' });
  jest.spyOn(LoginService, 'POST_VERIFY_RSA_LOGIN').mockResolvedValue(OK);
  await storage.setItem('user_uuid', 'u-1');
  store.dispatch(setUserHasPin('true'));
  settings.device_code = 'phone';
  await open();
  await press('TouchID');
  await waitFor(() => expect(share).toHaveBeenCalledTimes(1));
});

test('a message that opens above it asks for no finger', async () => {
  jest.spyOn(biometrics, 'keysExist').mockResolvedValue(true);
  jest.spyOn(biometrics, 'sensor').mockResolvedValue({ available: true, biometryType: 'TouchID' });
  const sign = jest.spyOn(biometrics, 'sign').mockResolvedValue({ outcome: 'cancelled' });
  const inFlow = (flow: string) => (
    <Provider store={storeOf(flow)}>
      <PinCodeFirst />
    </Provider>
  );
  const { rerender } = renderScreen(inFlow('1'));
  await waitFor(() => expect(sign).toHaveBeenCalledTimes(1));
  rerender(inFlow('2'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(sign).toHaveBeenCalledTimes(1);
});
