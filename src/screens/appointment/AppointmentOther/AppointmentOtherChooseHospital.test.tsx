import { act, fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { accountService } from '@/services/accountService';
import { renderScreen } from '@/testing/screen';
import AppointmentOtherChooseHospital from './AppointmentOtherChooseHospital';

test('hospitals that did not come when the app started can be asked for', async () => {
  await changeLanguage('en');
  jest
    .spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT')
    .mockResolvedValueOnce({ success: false, status: 500 })
    .mockResolvedValue({ success: true, data: [{ key: 'sv1', group: 'sv', nickname_en: 'Sukhumvit' }] });
  jest.spyOn(console, 'warn').mockImplementation();
  renderScreen(<AppointmentOtherChooseHospital />);
  await act(async () => {});
  await act(async () => void fireEvent.press(screen.getByText('Try again')));
  expect(screen.getByText('Sukhumvit')).toBeTruthy();
});
