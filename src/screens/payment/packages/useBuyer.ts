import type { HospitalAccount } from '@/services/types/core';
import type { Package } from '@/services/types/package';
import { useAppSelector } from '@/store';
import { allHospital, selectCurrentHospital } from '@/store/userHospitals';

/** The person's hospitals. The current one is known even before their list has come. */
export const useHospitals = (): HospitalAccount[] => {
  const hospitals = useAppSelector(allHospital);
  const current = useAppSelector(selectCurrentHospital);
  return current ? [...hospitals, current] : hospitals;
};

/**
 * The patient record that a package is bought for: the one at the hospital that sells it, for Home also shows packages
 * of other hospitals than the current one. Where nobody says who sells it, that is the hospital whose packages were asked
 * for. Nothing for somebody who has no record there.
 */
export const useBuyer = (offer?: Pick<Package, 'account'>) => {
  const hospitals = useHospitals();
  const current = useAppSelector(selectCurrentHospital);
  const seller = offer && (offer.account?.key || (current ? current.key : undefined));
  return seller ? hospitals.find(({ key }) => key === seller)?.patient?.id : undefined;
};
