import type { Package } from '@/services/types/package';
import { useAppSelector } from '@/store';
import { allHospital, selectCurrentHospital } from '@/store/userHospitals';

/**
 * The patient record that a package is bought for: the one at the hospital that sells it, for Home also shows packages
 * of other hospitals than the current one. Nothing for somebody who has no record at all.
 */
export const useBuyer = (offer?: Pick<Package, 'account'>) => {
  const hospitals = useAppSelector(allHospital);
  const current = useAppSelector(selectCurrentHospital);
  const seller = hospitals.find(({ key }) => key === offer?.account?.key) ?? (current || undefined);
  return seller?.patient?.id;
};
