import { act } from '@testing-library/react-native';
import { imagePicker } from '@/platform/imagePicker';
import { ombrixService } from '@/services/ombrixService';
import { store } from '@/store';
import { callingState, setCallingStep } from '@/store/callSteps';
import { modalError } from '@/store/modal';
import { NO_VISIT, setVisit } from '@/store/visit';
import { moves, renderScreenHook } from '@/testing/screen';
import { type AppEvents, Event } from '@/utils/Event';
import { useReport } from './useReport';
import { useSymptoms } from './useSymptoms';

jest.mock('@/platform/imagePicker', () => ({ imagePicker: { fromCamera: jest.fn(), fromGallery: jest.fn() } }));

const cough = { id: 11, name_en: 'Cough' };
const fever = { id: 1, name_en: 'Fever', associates: [cough] };
const steps = { hospital: { id: 101 }, clinic: false, symptom_1: false, symptom_2: false, treatmentType: 'SELF_PAY' };

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch(setCallingStep(steps as never));
});

test('two symptoms lead to the clinics of the chosen hospital alone; a second press meanwhile does nothing', async () => {
  const own = { id: 5, account: { id: 101 } };
  const clinics = jest
    .spyOn(ombrixService, 'GET_CLINICS_LIST_BY_SYMPTOM_ID')
    .mockResolvedValue({ success: true, data: [{ id: 4, account: { id: 102 } }, { id: 3 }, own] });
  jest.spyOn(ombrixService, 'GET_SYMPTOM_LIST').mockResolvedValue({ success: true, data: [fever] });
  const { result } = renderScreenHook(useSymptoms);
  await act(async () => result.current.chooseMain(fever));
  await act(async () => {
    void result.current.chooseCompanion(cough);
    void result.current.chooseCompanion(cough);
  });
  expect(clinics).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ step: 2, clinics: [own] });

  act(() => result.current.chooseClinic(own));
  expect(callingState(store.getState())).toEqual({ ...steps, symptom_1: fever, symptom_2: cough, clinic: 5 });
  expect(moves).toContainEqual(['navigate', 'SymptomsCheckList_2', { clinic: own }]);
});

describe('the report', () => {
  const visits: AppEvents['CREATE_NEW_VISIT'][] = [];
  const listen = (visit: AppEvents['CREATE_NEW_VISIT']) => void visits.push(visit);
  beforeEach(() => {
    visits.length = 0;
    Event.on('CREATE_NEW_VISIT', listen);
    store.dispatch(setCallingStep({ ...steps, symptom_1: fever, symptom_2: cough, clinic: 5 } as never));
  });
  afterEach(() => Event.off('CREATE_NEW_VISIT', listen));

  const photo_ids = expect.any(Array);
  const visit = { clinic_data: { id: 5 }, account_id: 101, patient_symptom: '', symptom_id: 11, photo_ids };

  test('without pictures asks for the visit at once', async () => {
    const { result } = renderScreenHook(useReport);
    await act(async () => result.current.send());
    expect(visits).toEqual([visit]);
  });

  test('with pictures that do not arrive asks for the visit all the same, and sends them again', async () => {
    const upload = jest.spyOn(ombrixService, 'POST_TEMP_PHOTOS').mockResolvedValueOnce({ success: false });
    const picture = { uri: 'file:///a.jpg', base64: '' };
    jest.mocked(imagePicker.fromCamera).mockResolvedValue({ outcome: 'done', picture });
    const { result } = renderScreenHook(useReport);
    await act(async () => void (await result.current.takePhoto()));
    await act(async () => result.current.send());
    expect(visits).toEqual([{ ...visit, photos: [] }]);
    expect(result.current.missing.isOpen).toBe(false);

    const place = { currentSession: {}, currentVisit: { id: 7 } };
    await act(async () => void store.dispatch(setVisit({ ...NO_VISIT, place })));
    expect(result.current.missing.isOpen).toBe(true);
    upload.mockResolvedValueOnce({ success: true, data: [{ id: 'p' }] });
    await act(async () => result.current.missing.onYes());
    expect(visits.slice(1)).toEqual([{ ...visit, photos: [{ id: 'p' }], givesUpPlace: true }]);

    upload.mockResolvedValueOnce({ success: true, data: [{ id: 'q' }] });
    await act(async () => result.current.send());
    expect(visits.at(-1)).toEqual({ ...visit, photos: [{ id: 'q' }] });

    // Whoever waits for a doctor is asked one thing at a time: whether that place is given up.
    visits.length = 0;
    upload.mockResolvedValueOnce({ success: false });
    await act(async () => result.current.send());
    expect(visits).toEqual([]);
    expect(result.current.missing.isOpen).toBe(false);
    expect(modalError(store.getState())).toMatchObject({ isOpen: true, title: 'app.photos.notSent' });
  });
});
