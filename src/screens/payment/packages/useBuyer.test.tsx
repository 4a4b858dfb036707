import { store } from '@/store';
import { setCurrentHospital, setHospitalList } from '@/store/userHospitals';
import { renderScreenHook } from '@/testing/screen';
import { useBuyer } from './useBuyer';

const at = (key: string, id?: number) => ({ key, group: 'sv' as const, ...(id && { patient: { id } }) });

test.each([
  ['another hospital than the current one sells it', 'sv2', 12],
  ['the person has no record at the hospital that sells it', 'sv3', undefined],
  ['nobody says who sells it', undefined, 11],
])('a package is bought for the record at its hospital: %s', (_, key, patientId) => {
  store.dispatch(setHospitalList([at('sv1', 11), at('sv2', 12), at('sv3')]));
  store.dispatch(setCurrentHospital(at('sv1', 11)));
  const { result } = renderScreenHook(() => useBuyer({ account: key ? at(key) : undefined }));
  expect(result.current).toBe(patientId);
});
