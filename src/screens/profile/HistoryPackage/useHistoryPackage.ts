import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { packageService } from '@/services/packageService';
import type { PackageOrder } from '@/services/types/package';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';

export const useHistoryPackage = () => {
  const hospital = useAppSelector(selectCurrentHospital);
  const account_key = hospital ? hospital.key : '';
  const navigation = useAppNavigation();
  const {
    data: orders,
    hasFailed,
    reload,
    refresh,
  } = useLoad(packageService.GET_HISTORY_PACKAGES, account_key && [{ account_key, force: true }], { covers: true });
  // Whoever has cancelled an order waits to see that.
  useOnReturn(refresh, undefined, reload);

  return {
    hasHospital: !!account_key,
    orders,
    hasFailed,
    reload,
    open: ({ id, patient }: PackageOrder) =>
      navigation.navigate(ROUTER_PATH.HOME_STACK.PACKAGE.PURCHASE_ORDER, {
        nameTitle: 'historyPackage.historyPackage',
        orderId: id,
        patientId: patient?.id,
        fromHistory: true,
      }),
  };
};
