/*
 * Tests the cards through what a person sees and presses, with the real store and languages but a
 * mocked doctors service. Every test starts from a fixed clock, English texts and closed modals,
 * because the store and the language outlive a single test.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { changeLanguage } from '@/lang';
import { doctorsService } from '@/services/doctorsService';
import { store } from '@/store';
import { modalFav, resetAllModal } from '@/store/modal';
import { setCurrentHospital } from '@/store/userHospitals';
import { renderScreen } from '@/testing/screen';
import { Cards } from '.';

// Jest lifts this call above the imports, so the cards receive the mocked service. The factory
// therefore uses nothing from this module's scope.
jest.mock('@/services/doctorsService', () => ({ doctorsService: { UPDATE_MY_DOCTOR_BY_ID: jest.fn() } }));
const update = doctorsService.UPDATE_MY_DOCTOR_BY_ID as jest.Mock;

beforeEach(async () => {
  // Months count from 0 here, so this is 5 March 2025, 14:07 local time. The two functions left
  // real still run their callbacks without anyone advancing the clock.
  jest.useFakeTimers({ now: new Date(2025, 2, 5, 14, 7), doNotFake: ['nextTick', 'setImmediate'] });
  await changeLanguage('en');
  store.dispatch(resetAllModal());
  // Drops both the answers and the recorded calls, so the call counts below start from zero.
  update.mockReset();
});
afterEach(() => {
  jest.useRealTimers();
});

describe('favourite doctor', () => {
  const heart = () => screen.getByRole('switch');

  // An empty `isFav` means not liked, so the press sends the day of the fixed clock; a date means
  // liked, so the press sends null to take it back.
  test.each([
    ['', '2025-03-05', true],
    ['2024-01-01', null, false],
  ])('liked at %p: the heart sends %p', async (isFav, like_at, isNowFav) => {
    const relation = { like_at };
    update.mockResolvedValue({ success: true, data: relation });
    const callBack = jest.fn();
    const onPressDoctor = jest.fn();
    // The card is disabled, yet its heart must work, and pressing the heart must not open the
    // doctor.
    renderScreen(
      <Cards.Doctor doctorID={7} isFav={isFav} callBack={callBack} onPressDoctor={onPressDoctor} disabled />,
    );
    fireEvent.press(heart());
    await waitFor(() => expect(callBack).toHaveBeenCalledWith(relation));
    expect(update).toHaveBeenCalledWith(7, { like_at });
    expect(modalFav(store.getState())).toEqual({ isOpen: true, isFav: isNowFav });
    expect(onPressDoctor).not.toHaveBeenCalled();
  });

  // The service can fail in two ways: an answer without success, or a rejected promise. Neither
  // may reach the callback or open the modal.
  test.each([
    ['refused', () => Promise.resolve({ success: false })],
    ['broken', () => Promise.reject(new Error('no network'))],
  ])('a %s request changes nothing, and the heart can be pressed again', async (_, answer) => {
    update.mockImplementation(answer);
    const callBack = jest.fn();
    renderScreen(<Cards.Doctor doctorID={7} callBack={callBack} />);
    // The asynchronous act lets the failed request settle before the second press, which would
    // otherwise meet a pending one.
    await act(async () => fireEvent.press(heart()));
    expect(callBack).not.toHaveBeenCalled();
    expect(modalFav(store.getState()).isOpen).toBe(false);
    await act(async () => fireEvent.press(heart()));
    expect(update).toHaveBeenCalledTimes(2);
  });

  test('a second press waits for the first', async () => {
    // A promise that never settles keeps the first request open during the second press.
    update.mockReturnValue(new Promise(() => {}));
    renderScreen(<Cards.Doctor doctorID={7} />);
    fireEvent.press(heart());
    fireEvent.press(heart());
    expect(update).toHaveBeenCalledTimes(1);
  });
});

describe('dates', () => {
  // Thai dates count years in the Buddhist era: 2025 + 543 = 2568.
  test.each([
    ['en', 'Mar 2025'],
    ['th', 'มี.ค. 2568'],
  ])('a row of a history in %s', async (language, month) => {
    await changeLanguage(language);
    renderScreen(<Cards.DashLine customTitle="Paid" date={new Date(2025, 2, 5, 14, 7)} />);
    // getByText throws when nothing matches, so each lookup is a check of its own.
    ['5', month, '14:07'].forEach((text) => screen.getByText(text));
  });

  test('an absent or broken date is "-", never today', () => {
    renderScreen(
      <>
        <Cards.DashLine customTitle="Paid" date={undefined} />
        <Cards.DashLine customTitle="Paid" date="soon" />
        <Cards.TrackingRequestQAR vn_an="O1" initialValue={{ type: 'cd', item_code: 'EX1' }} />
      </>,
    );
    // One dash for each card. The search for 2025 would catch a fallback to the fixed clock.
    expect(screen.getAllByText('-')).toHaveLength(3);
    expect(screen.queryByText(/Invalid|2025/)).toBeNull();
  });
});

test('a row of a history without a title draws nothing', () => {
  renderScreen(<Cards.DashLine date="2025-03-05" contentData={[{ title: 'VN', value: '1' }]} is_call />);
  // The pattern matches any text of at least one character.
  expect(screen.queryByText(/./)).toBeNull();
});

describe('hospital tiles', () => {
  // Without `isChoose` the store's hospital decides and `active` is ignored; with it `active`
  // alone decides. The props are spread last, so the fourth case replaces the account key.
  test.each([
    ['the current hospital without a choice of the screen', {}, true],
    ['a choice of the screen', { isChoose: true, active: true }, true],
    ['the current hospital that the screen has not chosen', { isChoose: true }, false],
    ['another hospital', { accountKey: 'other', active: true }, false],
  ])('%s', (_, props, marked) => {
    store.dispatch(setCurrentHospital({ key: 'phuket', group: 'sv' }));
    renderScreen(<Cards.Hospital accountKey="phuket" nickname="Phuket" {...props} />);
    expect(screen.queryAllByRole('button', { selected: true })).toHaveLength(marked ? 1 : 0);
  });

  test('before a hospital is chosen none is marked', () => {
    store.dispatch(setCurrentHospital(''));
    // Neither side names a hospital here: the missing key must not count as equal to the empty
    // choice.
    renderScreen(<Cards.Hospital nickname="Phuket" />);
    expect(screen.queryByRole('button', { selected: true })).toBeNull();
  });
});

test('a time that cannot be chosen has no dot, and a title that is a key stays as it is', () => {
  const { toJSON } = renderScreen(<Cards.SelectTime title="common.hello" disabled />);
  screen.getByText('common.hello');
  expect(JSON.stringify(toJSON())).not.toContain('RNSVGCircle');
});

test('the patient card names what is missing', () => {
  renderScreen(<Cards.MyProfile fullName="Mali" imageMember={<Text>M</Text>} age={{ year: 34 }} type="ipd" />);
  ['34 year - month - day', 'Admit Date'].forEach((text) => screen.getByText(text));
  // Matches whole texts, so the dashes inside the age line are not counted.
  expect(screen.getAllByText('-')).toHaveLength(2);
});

test('the button of an assessment opens it, the card around it does not', async () => {
  // Undoes the fake clock from beforeEach before userEvent is set up.
  jest.useRealTimers();
  const onPress = jest.fn();
  renderScreen(<Cards.Assessment title="Mood" onPress={onPress} />);
  const user = userEvent.setup();
  await user.press(screen.getByText('Mood'));
  expect(onPress).not.toHaveBeenCalled();
  await user.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // No count of questions was given, hence the dash.
  screen.getByText('-');
});
