import { screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { MedicineService } from '@/services/MedicineService';
import type { Medicine } from '@/services/types/health';
import { store } from '@/store';
import { setCurrentHospital } from '@/store/userHospitals';
import { renderScreen } from '@/testing/screen';
import MedicineDetails from './MedicineDetails';
import MedicineList from './MedicineList';
import { calculateIPD, sortByDoctorOrderCode } from './visits';

jest.mock('@/platform/html', () => {
  const { Text } = jest.requireActual('react-native');
  return { Html: ({ html }: { html: string }) => <Text>{html}</Text> };
});

test('the newest visit stands first, a stay above the visits of its first day', () => {
  const visits = [
    { vn_an: 'undated', type: 'opd' },
    { vn_an: 'morning', type: 'opd', visit_date: '2025-03-04T08:00:00' },
    { vn_an: 'stay', type: 'ipd', visit_date: '2025-03-04T07:00:00' },
    { vn_an: 'later', type: 'opd', visit_date: '2025-03-05T06:00:00' },
    { vn_an: 'afternoon', type: 'opd', visit_date: '2025-03-04T14:00:00' },
  ];
  expect(calculateIPD(visits).map(({ vn_an }) => vn_an)).toEqual(['later', 'stay', 'afternoon', 'morning', 'undated']);
});

test('medicines follow the order of their doctors; none is lost for want of one', () => {
  const by = (name: string, code?: string): Medicine => ({
    stock: { name_en: name },
    doctor: code ? { doctor_order_code: code } : null,
  });
  const sorted = sortByDoctorOrderCode([by('a'), by('b', '10'), by('c', '02'), by('d', '02')]);
  expect(sorted.map(({ stock }) => stock?.name_en)).toEqual(['c', 'd', 'b', 'a']);
});

test('a prescription shows every medicine, whatever the hospital has left out', async () => {
  await changeLanguage('en');
  store.dispatch(setCurrentHospital({ key: 'sv1', group: 'sv', patient: { id: 7 } }));
  const ask = jest.spyOn(MedicineService, 'GET_MEDICINE_VISITS_LIST_BY_PATIENT_ID').mockResolvedValue({
    success: true,
    data: [
      {
        type: 'opd',
        medicines: [
          { stock: { name_th: 'ยาแก้ไอ' }, quantity: 1 },
          { stock: { name_en: 'Aspirin 81 mg' }, quantity: 30, doctor: { name_en: 'Dr. A' } },
          { stock: { name_en: 'Vitamin C' }, quantity: 10, doctor: { name_en: 'Dr. A' } },
        ],
      },
    ],
  });
  renderScreen(<MedicineList />, { data: { type: 'opd', visit_key: 'k1' } });
  await screen.findByRole('button', { name: /ยาแก้ไอ/ });
  screen.getByText('Aspirin 81 mg');
  screen.getByText('x 30');
  expect(screen.getAllByText('• Dr. A')).toHaveLength(1);
  expect(ask).toHaveBeenCalledWith(7, { visit_key: 'k1', with_medicines: true });
});

test('a visit that cannot be named shows no other visit’s medicines, and does not say that there were none', async () => {
  await changeLanguage('en');
  store.dispatch(setCurrentHospital({ key: 'sv1', group: 'sv', patient: { id: 7 } }));
  const ask = jest.spyOn(MedicineService, 'GET_MEDICINE_VISITS_LIST_BY_PATIENT_ID').mockClear();
  renderScreen(<MedicineList />, { data: { type: 'opd' } });
  await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('Data Not Found')).toBeNull();
  expect(ask).not.toHaveBeenCalled();
});

test.each([
  [{ dose_memo_en: 'Take 1 tablet\r\nafter meals', dose_memo_th: 'x' }, '<p>Take 1 tablet<br>after meals</p>'],
  [{ dose_memo_en: '', dose_memo_th: 'ครั้งละ 1 เม็ด' }, '<p>ครั้งละ 1 เม็ด</p>'],
])('directions come in the other language rather than not at all: %j', async (detail, shown) => {
  await changeLanguage('en');
  renderScreen(<MedicineDetails />, { detail, mainData: { type: 'ipd' } });
  screen.getByText(shown);
});
