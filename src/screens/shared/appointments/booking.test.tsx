import { act } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { useClinicChoice } from '@/screens/appointment/useClinicChoice';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import type { Assessment } from '@/services/types/assessment';
import type { HospitalAccount } from '@/services/types/core';
import { store } from '@/store';
import { getSteps, resetAllAppointmentStep, setSteps } from '@/store/appointment';
import { modalError, resetAllModal } from '@/store/modal';
import { moves, renderScreenHook } from '@/testing/screen';
import { type Booking, bookingPatient, findUniqueDoctors, isChosen, useTurnBack } from './booking';

const sv1 = { key: 'sv1', group: 'sv', patient: { id: 1 } } satisfies HospitalAccount;
const member = { id: 5, patient: { id: 50 } };

test.each([
  ['', false],
  [undefined, false],
  [null, false],
  [{}, false],
  [[], false],
  ['NoneDoctor', true],
  [{ id: 0 }, true],
])('%j stands for a choice: %s', (value, expected) => {
  expect(isChosen(value)).toBe(expected);
});

test.each<[string, Booking, object]>([
  ['the user', { item_2: sv1 }, { patientId: 1 }],
  ['somebody whose record is new', { item_2: sv1, otherPatient: { id: 2 } }, { patientId: 2 }],
  ['a family member', { item_2: sv1, otherPatient: { id: 2 }, selectMember: member }, { patientId: 50, memberId: 5 }],
])('the patient of a booking for %s', (_, booking, expected) => {
  expect(bookingPatient(booking)).toEqual(expected);
});

test('a search finds each bookable doctor once, with the first clinic', () => {
  const [heart, bone] = [
    { id: 1, doctors: [{ id: 10 }, { id: 11, can_online_appointment: false }] },
    { id: 2, doctors: [{ id: 10 }, { id: 12, can_online_appointment: true }] },
  ];
  const found = findUniqueDoctors([heart, bone, { id: 3 }]);
  expect(found.map(({ id, clinic }) => [id, clinic?.id])).toEqual([
    [10, 1],
    [12, 2],
  ]);
});

test('whoever turns back from a step takes back its choices, and the one that has led there', () => {
  const opened: Booking = { item_2: sv1, item_5: { id: 1 }, item_6: { id: 1 }, contract_company_id: 4 };
  const turnBack = (step: Parameters<typeof useTurnBack>[0], booking: Booking, then: Booking = {}) => {
    store.dispatch(setSteps(booking));
    const { result } = renderScreenHook(() => useTurnBack(step));
    act(() => void store.dispatch(setSteps({ ...booking, ...then })));
    act(result.current);
    expect(moves).toEqual([['goBack']]);
    return getSteps(store.getState());
  };
  const withDoctor: Booking = { ...opened, item_7: { id: 2 } };
  const added: Booking = { item_4: 'SELFPAY', item_9: 'cough', contract_company_id: 5 };
  expect(turnBack('AppointmentStep8', withDoctor, added)).toEqual({ ...opened, item_7: '', item_9: '' });
  expect(turnBack('AppointmentStep8', { ...withDoctor, type: 'doctor' }).item_6).toBe('');
  expect(turnBack('AppointmentStep7', opened)).toEqual({ ...opened, item_5: '', item_6: '' });
});

describe('the choice of a clinic', () => {
  const due: Assessment = { id: 9, name_en: 'Before your visit', today_assessments_count: 0 };
  const ask = jest.spyOn(healthAssessmentService, 'GET_MY_ASSESSMENT_BY_ACCOUNT_ID_AND_CLINIC_ID');
  const choose = async () => {
    const { result } = renderScreenHook(useClinicChoice);
    await act(() => result.current.chooseClinic({ id: 7 }, { choiceItem5: 'bypass' }));
  };

  beforeEach(async () => {
    jest.clearAllMocks();
    store.dispatch(resetAllAppointmentStep());
    store.dispatch(resetAllModal());
    store.dispatch(setSteps({ item_2: sv1 }));
    await changeLanguage('en');
  });

  test.each<[string, Assessment[], Booking, boolean]>([
    ['asks nothing', [], {}, false],
    ['asks what has not been answered today', [due], {}, true],
    ['has been answered today', [{ ...due, today_assessments_count: 1 }], {}, false],
    ['does not say when it was answered', [{ ...due, today_assessments_count: undefined }], {}, false],
    ['has no text in this language', [{ ...due, name_en: '', name_th: 'ก่อนพบแพทย์' }], {}, false],
    ['asks somebody whose record is new', [due], { otherPatient: { id: 3 } }, false],
    ['asks a family member', [due], { selectMember: member }, false],
  ])('that %s', async (_, data, others, isAsked) => {
    store.dispatch(setSteps({ item_2: sv1, ...others }));
    ask.mockResolvedValue({ success: true, data });
    await choose();
    expect(ask).toHaveBeenCalledWith('sv1', { target: 'appointment', per_page: '1', clinic_ids: 7 });
    expect(moves).toEqual([
      isAsked ? ['navigate', 'HealthAssessmentDetails', { itemId: 9 }] : ['navigate', 'AppointmentStep7'],
    ]);
    expect(!!getSteps(store.getState()).appointment_to_assessment).toBe(isAsked);
  });

  test.each([
    [[], ['navigate', 'AppointmentStep8']],
    [[due], ['navigate', 'HealthAssessmentDetails', { itemId: 9 }]],
  ])('together with a doctor asks its questions too: %#', async (data, move) => {
    ask.mockResolvedValue({ success: true, data });
    const { result } = renderScreenHook(useClinicChoice);
    await act(() => result.current.chooseClinic({ id: 7 }, { item_7: { id: 2 } }));
    expect(getSteps(store.getState())).toMatchObject({ item_6: { id: 7 }, item_7: { id: 2 } });
    expect(moves).toEqual([move]);
  });

  test('takes the clinic and doctor of an earlier pass out of the booking', async () => {
    store.dispatch(setSteps({ item_2: sv1, item_5: { id: 1 }, item_6: { id: 1 }, item_7: { id: 2 }, type: 'doctor' }));
    ask.mockResolvedValue({ success: true, data: [] });
    await choose();
    expect(getSteps(store.getState())).toEqual({
      item_2: sv1,
      item_5: { id: 7 },
      item_6: { id: 7 },
      item_7: '',
      item_9: '',
      type: '',
      choiceItem5: 'bypass',
    });
  });

  test('counts once: a second press on another clinic changes nothing', async () => {
    ask.mockResolvedValue({ success: true, data: [] });
    const { result } = renderScreenHook(useClinicChoice);
    await act(() => Promise.all([result.current.chooseClinic({ id: 7 }), result.current.chooseClinic({ id: 8 })]));
    expect(ask).toHaveBeenCalledTimes(1);
    expect(getSteps(store.getState())).toMatchObject({ item_5: { id: 7 }, item_6: { id: 7 } });
  });

  test('that cannot be checked stays here and says so', async () => {
    ask.mockResolvedValue({ success: false, status: 500 });
    await choose();
    expect(moves).toEqual([]);
    expect(modalError(store.getState())).toMatchObject({ isOpen: true });
  });
});
