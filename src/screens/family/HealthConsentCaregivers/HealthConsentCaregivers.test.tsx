import { act, fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { moves, renderScreen } from '@/testing/screen';
import { front } from '@/utils/front';
import HealthConsentCaregivers from './HealthConsentCaregivers';

jest.mock('@/screens/shared/consents/ConsentDocument', () => ({ ConsentDocument: () => null }));

const open = (...names: string[]) =>
  act(async () => {
    front.follow(() => ({ routes: names.map((name) => ({ key: name, name })) }));
    front.changed();
  });

afterEach(() => front.follow(() => undefined));

test('an answer that is saved late closes the document, and not the call of a doctor above it', async () => {
  await changeLanguage('en');
  const onConfirmConsent = jest.fn();
  const consentFamilyData = { codes: [{ code: 'C41', is_approved: true, created_at: '2026-01-01' }] };
  renderScreen(<HealthConsentCaregivers />, { consentFamilyData, onConfirmConsent });
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  await open('Shown', 'ConfereceCall');
  const [[, close]] = onConfirmConsent.mock.calls;
  close();
  expect(moves).toEqual([]);
  await open('Shown');
  expect(moves).toEqual([['goBack']]);
});
