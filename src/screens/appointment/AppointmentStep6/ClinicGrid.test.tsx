import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { changeLanguage } from '@/lang';
import { clinicService } from '@/services/clinicService';
import { store } from '@/store';
import { ClinicGrid } from './ClinicGrid';

jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({}) }));

const FLAT = { x: 0, y: 0, width: 390, height: 844, top: 0, right: 0, bottom: 0, left: 0 };

const ask = jest.spyOn(clinicService, 'GET_CLINICS_LIST_BY_ACCOUNT_KEY');
const open = () =>
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: FLAT, insets: FLAT }}>
        <ClinicGrid onBack={jest.fn()} />
      </SafeAreaProvider>
    </Provider>,
  );

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await changeLanguage('en');
});

test('a search that fails does not say that there is no such clinic', async () => {
  ask.mockResolvedValue({ success: false, status: 500 });
  open();
  await act(async () => void fireEvent(screen.getByPlaceholderText('Search clinics'), 'focus'));
  expect(screen.queryByText('Data Not Found')).toBeNull();

  ask.mockResolvedValue({ success: true, data: [{ id: 1, name_en: 'Heart Clinic' }] });
  await act(async () => void fireEvent.press(screen.getByText('Please try again.')));
  expect(screen.getByText('Heart Clinic')).toBeTruthy();
});

test('a list that could not go on offers to', async () => {
  ask.mockResolvedValueOnce({
    success: true,
    data: [{ id: 1, name_en: 'Heart Clinic' }],
    page: { current_page: 1, last_page: 2, per_page: 1, to: 1, total: 2 },
  });
  open();
  await act(async () => {});
  ask.mockResolvedValue({ success: false, status: 500 });
  await act(async () => void fireEvent(screen.getByText('Heart Clinic'), 'endReached'));

  ask.mockResolvedValue({ success: true, data: [{ id: 2, name_en: 'Eye Clinic' }] });
  await act(async () => void fireEvent.press(screen.getByText('Please try again.')));
  expect(screen.getByText('Heart Clinic')).toBeTruthy();
  expect(screen.getByText('Eye Clinic')).toBeTruthy();
});
