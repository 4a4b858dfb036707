import { act } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { patientService } from '@/services/patientService';
import { renderScreenHook } from '@/testing/screen';
import { useMyMember, validity } from './useMyMember';

const load = jest.spyOn(patientService, 'MEMBER_CARD');

const days = { start_date: '2025-01-01', expire_date: '2025-12-31' };

test.each([
  [days, 'th', 'Valid from 01/01/2568 to 31/12/2568'],
  [days, 'en', 'Valid from 01/01/2025 to 31/12/2025'],
  [{ ...days, expire_date: null }, 'en', ' '],
] as const)('%j in "%s"', (card, language, text) => expect(validity(card, language)).toBe(text));

test('only a card that the server has shown is drawn; a failure is neither a card nor its absence', async () => {
  await changeLanguage('en');
  load.mockResolvedValue({ success: false, status: 500 });
  const { result } = renderScreenHook(useMyMember);
  const ask = () => act(async () => void (await result.current.fetchMemberCard()));
  const seen = () => [result.current.hasFailed, result.current.hasNoCard, result.current.card?.hn];
  await act(async () => {});
  expect(seen()).toEqual([true, false, undefined]);

  load.mockResolvedValue({ success: false, status: 404, data: { error_code: 'MEMBERCARD_NOT_FOUND' } });
  await ask();
  expect(seen()).toEqual([false, true, undefined]);

  load.mockResolvedValue({ success: true, data: { patient: { hn: '1-1' } } });
  await ask();
  load.mockResolvedValue({ success: false, status: 500 });
  await ask();
  expect(seen()).toEqual([false, false, '1-1']);
});
