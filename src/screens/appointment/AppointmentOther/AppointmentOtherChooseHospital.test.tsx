import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { changeLanguage } from '@/lang';
import { accountService } from '@/services/accountService';
import { store } from '@/store';
import AppointmentOtherChooseHospital from './AppointmentOtherChooseHospital';

jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({}) }));

const FLAT = { x: 0, y: 0, width: 390, height: 844, top: 0, right: 0, bottom: 0, left: 0 };

test('hospitals that did not come when the app started can be asked for', async () => {
  await changeLanguage('en');
  jest
    .spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT')
    .mockResolvedValue({ success: true, data: [{ key: 'sv1', group: 'sv', nickname_en: 'Sukhumvit' }] });
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: FLAT, insets: FLAT }}>
        <AppointmentOtherChooseHospital />
      </SafeAreaProvider>
    </Provider>,
  );
  await act(async () => void fireEvent.press(screen.getByText('Please try again.')));
  expect(screen.getByText('Sukhumvit')).toBeTruthy();
});
