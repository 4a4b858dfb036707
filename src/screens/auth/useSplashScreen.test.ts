import { device } from '@/platform/device';
import { store } from '@/store';
import { setSyncHospital, setSyncID } from '@/store/hospitalLink';
import { resetAllStates } from '@/store/loaders/resetAllStates';
import { setUserHasPin, setWrongPins } from '@/store/userPersist';
import type { AppNavigation } from '@/utils/navigation';
import { openFirstScreen } from './useSplashScreen';

jest.mock('@/utils/getFcmToken', () => ({ getFcmToken: jest.fn() }));

const navigation = { navigate: jest.fn(), replace: jest.fn() } as unknown as jest.Mocked<AppNavigation>;

/** Where a start leads, and whether the way back stays. */
const lead = (installed: string, build?: { ios?: string; android?: string }, userId: string | null = 'somsri') => {
  jest.spyOn(device, 'appVersion').mockReturnValue(installed);
  const app_versions = { ios: { build_version: build?.ios }, android: { build_version: build?.android } };
  openFirstScreen(navigation, { config: build && { app_versions }, userId, state: store.getState() });
  return [...navigation.replace.mock.calls, ...navigation.navigate.mock.calls][0][0];
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetAllStates());
  store.dispatch(setUserHasPin('true'));
});

test.each([
  ['1.9.9', '2.0.0', 'ForceUpdate'],
  ['2.0.0', '2.0.0', 'PinCode'],
  ['2.0.0-beta.1', '2.0.0', 'ForceUpdate'],
  ['1.0.0', '2.0', 'PinCode'],
  ['1.0.0', 'soon', 'PinCode'],
  ['1.0.0', undefined, 'PinCode'],
  ['1.10', '1.9.0', 'PinCode'],
  ['1.8', '1.9.0', 'ForceUpdate'],
])('version %s where %s is the lowest opens %s', (installed, ios, screen) => {
  expect(lead(installed, { ios, android: '9.0.0' })).toBe(screen);
});

test.each([
  { userId: null, hasPin: 'true', screen: 'Login' },
  { userId: 'somsri', hasPin: undefined, screen: 'Login' },
  { userId: 'somsri', hasPin: 'false', screen: 'PinCode' },
  { userId: 'somsri', hasPin: 'true', wrongPins: 2, screen: 'PinCode' },
  { userId: 'somsri', hasPin: 'true', wrongPins: 3, screen: 'Login' },
  { userId: 'somsri', hasPin: 'true', hospital: true, id: true, screen: 'ChoseHospital' },
  { userId: 'somsri', hasPin: 'true', id: true, screen: 'InputCidPassport' },
  { userId: null, hasPin: 'true', hospital: true, id: true, screen: 'Login' },
])('%j', ({ userId, hasPin, wrongPins = 0, hospital = false, id = false, screen }) => {
  store.dispatch(setUserHasPin(hasPin));
  store.dispatch(setWrongPins(wrongPins));
  store.dispatch(setSyncHospital(hospital));
  store.dispatch(setSyncID(id));
  expect(lead('3.0.0', undefined, userId)).toBe(screen);
});
