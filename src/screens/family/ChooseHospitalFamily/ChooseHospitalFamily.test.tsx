import { fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { accountService } from '@/services/accountService';
import type { HospitalAccount } from '@/services/types/core';
import { renderScreen } from '@/testing/screen';
import ChooseHospitalFamily from './ChooseHospitalFamily';

const hospital = (nickname_en: string, patient?: HospitalAccount['patient']): HospitalAccount => ({
  key: nickname_en,
  group: 'sv',
  nickname_en,
  patient,
});

test('a caregiver is invited to a record, proven or not, and never to a hospital without one', async () => {
  await changeLanguage('en');
  jest.spyOn(accountService, 'GET_ACCOUNT_WITH_PATIENT').mockResolvedValue({
    success: true,
    data: [hospital('Without'), hospital('Unproven', { id: 7 })],
  });
  renderScreen(<ChooseHospitalFamily />);
  fireEvent.press(await screen.findByText('Without'));
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  fireEvent.press(screen.getByText('Unproven'));
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
});
