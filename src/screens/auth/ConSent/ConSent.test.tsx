import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useReadToEnd } from '@/screens/shared/consents/useReadToEnd';
import { consentService } from '@/services/consentService';
import { OlderGenerationSession } from '@/services/OlderGenerationSession';
import type { ConsentRecord } from '@/services/types/core';
import { store } from '@/store';
import { modalError } from '@/store/modal';
import { setUser } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import { settings } from '@/utils/settings';
import { useConSent } from './useConSent';
import { stepAfterConsent } from '@/screens/shared/consents/useTerms';

const bornAgo = (years: number) => ({ firstname: 'Mana', birth_date: `${new Date().getFullYear() - years}-12-31` });

test.each<[string, Partial<Parameters<typeof stepAfterConsent>[0]>, string]>([
  ['links a hospital', { isSyncHospital: true, profile: {} }, 'hospital'],
  ['is new', { profile: {} }, 'identity'],
  ['is new and has a PIN', { profile: null, type: 'checkPin' }, 'identity'],
  ['is known', { profile: bornAgo(19), type: 'checkPin' }, 'app'],
  ['moves over and turns 20 this year', { profile: bornAgo(20), isMovingOver: true }, 'marketing'],
  ['moves over and is younger', { profile: bornAgo(19), isMovingOver: true }, 'noMarketing'],
  ['moves over without a birth date', { profile: { firstname: 'Mana' }, isMovingOver: true }, 'noMarketing'],
])('whoever %s', (_, person, step) => {
  expect(stepAfterConsent({ isSyncHospital: false, type: 'login', isMovingOver: false, ...person })).toBe(step);
});

test('what is saved is not sent again when a later step fails', async () => {
  const consent = { codes: [{ code: 'A' }, { code: 'B' }] } as ConsentRecord;
  jest.spyOn(OlderGenerationSession, 'token').mockResolvedValue('older');
  jest.spyOn(consentService, 'GET_CONSENTS').mockResolvedValue({ success: true, data: consent });
  const put = jest.spyOn(consentService, 'PUT_CONSENTS').mockResolvedValue({ success: true, data: consent });
  store.dispatch(setUser({ profile: bornAgo(12) }));
  const { result } = renderScreenHook(useConSent);
  await act(async () => {});

  put.mockResolvedValueOnce({ success: true, data: consent }).mockResolvedValueOnce({ success: false, status: 500 });
  await act(async () => result.current.onSubmitConsent());
  expect(moves).toEqual([]);
  expect(modalError(store.getState()).isOpen).toBe(true);

  await act(async () => result.current.onSubmitConsent());
  expect(moves).toEqual([['navigate', 'SuccessRegister']]);
  const refusal = ['marketing', { codes: ['A', 'B'].map((code) => ({ code, is_approved: false })) }];
  expect(put.mock.calls).toEqual([['term', { codes: [{ code: 'A', is_approved: true }] }], refusal, refusal]);
});

test("the telemedicine's terms get all that came here: Apple tells a name only once", async () => {
  settings.is_vitaroConfig = false;
  const params = { inputEmailPhone: 'a@example.com', nameSocial: { firstname: 'Mana', lastname: 'Jaidee' } };
  const { result } = renderScreenHook(useConSent, params);
  await act(async () => result.current.onSubmitConsent());
  settings.is_vitaroConfig = true;
  expect(moves).toEqual([['navigate', 'QarStack', { screen: 'Consent', params }]]);
});

describe('a document has been read', () => {
  const layout = (height: number) => ({ nativeEvent: { layout: { height } } }) as LayoutChangeEvent;
  const scrolled = (y: number) =>
    ({ nativeEvent: { contentOffset: { y } } }) as NativeSyntheticEvent<NativeScrollEvent>;

  const open = (height: number) => {
    const { result } = renderHook(useReadToEnd);
    act(() => {
      const { scrollProps, documentProps } = result.current;
      scrollProps.onLayout(layout(600));
      // At first only what stands around the document is there.
      scrollProps.onContentSizeChange(390, 100);
      documentProps.onLayout(layout(height));
      scrollProps.onContentSizeChange(390, height + 100);
    });
    return result;
  };

  test('at once when it fits', () => expect(open(400).current.isRead).toBe(true));

  test('at its end when it is longer', () => {
    const result = open(2000);
    act(() => result.current.scrollProps.onScroll(scrolled(1400)));
    expect(result.current.isRead).toBe(false);
    act(() => result.current.scrollProps.onScroll(scrolled(1480)));
    expect(result.current.isRead).toBe(true);
  });
});
