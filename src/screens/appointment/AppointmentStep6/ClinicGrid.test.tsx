import { act, fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { clinicService } from '@/services/clinicService';
import { store } from '@/store';
import { setSteps } from '@/store/appointment';
import { renderScreen } from '@/testing/screen';
import { ClinicGrid } from './ClinicGrid';

const ask = jest.spyOn(clinicService, 'GET_CLINICS_LIST_BY_ACCOUNT_KEY');
const open = () => renderScreen(<ClinicGrid onBack={jest.fn()} />);

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch(setSteps({ item_2: { key: 'sv1', group: 'sv' } }));
  await changeLanguage('en');
});

test('a search that fails does not say that there is no such clinic', async () => {
  ask.mockResolvedValue({ success: false, status: 500 });
  open();
  await act(async () => void fireEvent(screen.getByPlaceholderText('Search clinics'), 'focus'));
  expect(screen.queryByText('Data Not Found')).toBeNull();

  ask.mockResolvedValue({ success: true, data: [{ id: 1, name_en: 'Heart Clinic' }] });
  await act(async () => void fireEvent.press(screen.getByText('Try again')));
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
  await act(async () => void fireEvent.press(screen.getByText('Try again')));
  expect(screen.getByText('Heart Clinic')).toBeTruthy();
  expect(screen.getByText('Eye Clinic')).toBeTruthy();
});
