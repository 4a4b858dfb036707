import { act, fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { ConsentDocumentHtml } from '@/screens/shared/consents/ConsentDocumentHtml';
import { consentService } from '@/services/consentService';
import type { ConsentRecord } from '@/services/types/core';
import { store } from '@/store';
import { modalError, modalPinFirst } from '@/store/modal';
import { moves, renderScreen, renderScreenHook } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { settings } from '@/utils/settings';
import HealthConsent from './HealthConsent';
import MarketingPolicy from './MarketingPolicy';
import { useTermOfUse } from './useTermOfUse';

const get = jest.spyOn(consentService, 'GET_CONSENTS');
const put = jest.spyOn(consentService, 'PUT_CONSENTS');

const consent = (...answers: (boolean | null)[]) =>
  ({
    name_en: 'Consent',
    codes: answers.map((is_approved, index) => ({ code: `C${index}`, name_en: `Use ${index}`, is_approved })),
  }) as ConsentRecord;

const sent = () => put.mock.calls.map(([, { codes }]) => codes.map(({ is_approved }) => is_approved));

beforeEach(async () => {
  jest.clearAllMocks();
  put.mockResolvedValue({ success: true, data: consent(true) });
  await changeLanguage('en');
});

test.each([
  ['one\r\ntwo\nthree\rfour', /^<p[^>]*>one<br\/>two<br\/>three<br\/>four<\/p>$/],
  ['one\n<strong>two</strong>\nthree', /^<p[^>]*>one<\/p><p[^>]*DBOzoneX-Bold[^>]*>two<\/p><p[^>]*>three<\/p>$/],
  ['<strong>one</strong>', /^<p[^>]*DBOzoneX-Bold[^>]*>one<\/p>$/],
  ['You <b>must</b> read this', /^<p[^>]*>You <span[^>]*DBOzoneX-Bold[^>]*>must<\/span> read this<\/p>$/],
  [null, /^-$/],
])('the document %j keeps its lines and paragraphs', (body_en, html) =>
  expect(ConsentDocumentHtml({ document: { body_en } } as ConsentRecord, 'en')).toMatch(html),
);

describe('the terms of use', () => {
  const open = async (stored: boolean | null, params = {}) => {
    get.mockResolvedValue({ success: true, data: consent(stored) });
    const { result } = renderScreenHook(useTermOfUse, params);
    await act(async () => {});
    return result;
  };

  test.each([
    [{ nextPage: '' }, ['goBack']],
    [{ nextPage: 'Package' }, ['navigate', 'Package']],
    [{ nextPage: 'Package', selectHospital: 'sv1' }, ['navigate', 'Package', { selectHospital: 'sv1' }]],
  ])('once accepted, %j leads on', async (params, move) => {
    const terms = await open(true, params);
    expect(terms.current.accepts).toBe(true);
    await act(async () => terms.current.updateConsentTerm());
    expect(moves).toEqual([move]);
  });

  test('once declined, they end the session', async () => {
    jest.useFakeTimers();
    const logout = jest.fn();
    Event.on('FORCE_LOGOUT', logout);
    put.mockResolvedValue({ success: true, data: consent(false) });
    const terms = await open(null);
    await act(async () => terms.current.updateConsentTerm());
    jest.runAllTimers();
    jest.useRealTimers();
    expect(sent()).toEqual([[false]]);
    expect(logout).toHaveBeenCalledTimes(1);
    expect(moves).toEqual([]);
  });

  test('an answer that could not be saved is asked for again', async () => {
    put.mockResolvedValue({ success: false, status: 400 });
    const terms = await open(true);
    await act(async () => terms.current.updateConsentTerm());
    await act(async () => terms.current.updateConsentTerm());
    expect(terms.current.accepts).toBeUndefined();
    expect(modalError(store.getState()).isOpen).toBe(true);
    expect(put).toHaveBeenCalledTimes(1);
  });
});

test('every use of marketing data needs an answer; a consent that did not load can not be saved', async () => {
  get
    .mockResolvedValueOnce({ success: false, status: 500 })
    .mockResolvedValue({ success: true, data: consent(true, null) });
  renderScreen(<MarketingPolicy />);
  await act(async () => {});
  const confirm = () => screen.getByRole('button', { name: 'Confirm' });
  expect(confirm()).toBeDisabled();
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Try again' })));
  expect(confirm()).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: 'Decline, Use 1' }));
  await act(async () => void fireEvent.press(confirm()));
  expect(sent()).toEqual([[true, false]]);
  expect(moves).toEqual([['goBack']]);
});

test('a use of health records that nobody has answered is refused', async () => {
  get.mockResolvedValue({ success: true, data: consent(true, null) });
  renderScreen(<HealthConsent />);
  await act(async () => {});
  fireEvent.press(screen.getByRole('checkbox'));
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Confirm' })));
  expect(sent()).toEqual([[true, false]]);
});

test('whoever shares more than before is asked for the PIN', async () => {
  get.mockResolvedValue({ success: true, data: consent(true, false) });
  renderScreen(<HealthConsent />);
  await act(async () => {});
  fireEvent.press(screen.getByRole('switch', { name: 'Use 1' }));
  fireEvent.press(screen.getByRole('checkbox'));
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Confirm' })));
  expect(sent()).toEqual([]);
  await act(async () => void modalPinFirst(store.getState())?.());
  expect(sent()).toEqual([[true, true]]);
});

test('the switch over all health records follows the single ones and moves them', async () => {
  settings.health_consent = consent(true);
  get.mockResolvedValue({ success: true, data: consent(true, null, true) });
  renderScreen(<HealthConsent />, { nextPage: 'MyHealthStack' });
  await act(async () => {});
  const confirm = () => screen.getByRole('button', { name: 'Confirm' });
  const flip = (name: string) => fireEvent.press(screen.getByRole('switch', { name }));
  const all = () => screen.getByRole('switch', { name: 'Agree to all' });
  expect(all()).not.toBeChecked();
  flip('Use 1');
  expect(all()).toBeChecked();
  flip('Agree to all');
  expect(screen.getByRole('switch', { name: 'Use 0' })).not.toBeChecked();
  flip('Use 2');

  expect(confirm()).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  await act(async () => void fireEvent.press(confirm()));
  expect(sent()).toEqual([[false, false, true]]);
  expect(settings.health_consent).toBeUndefined();
  expect(moves).toContainEqual(['navigate', 'MyHealthStack']);
});
