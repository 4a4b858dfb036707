import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useCover } from '@/hooks/useCover';
import { packageService } from '@/services/packageService';
import type { PackageOrder } from '@/services/types/package';
import { useAppSelector } from '@/store';
import { logFailure } from '@/store/loaders/logFailure';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';

interface Loaded {
  /** The hospital that the orders are of. */
  key: string;
  orders?: PackageOrder[];
  hasFailed?: boolean;
}

export const useHistoryPackage = () => {
  const hospital = useAppSelector(selectCurrentHospital);
  const account_key = hospital ? hospital.key : '';
  const navigation = useAppNavigation();
  const cover = useCover();
  const [loaded, setLoaded] = useState<Loaded>({ key: '' });

  const getHistoryPackage = useCallback(() => {
    let isOver = false;
    if (account_key) {
      void cover(async () => {
        const reply = await packageService.GET_HISTORY_PACKAGES({ account_key, force: true });
        if (isOver) return;
        if (reply.success) return setLoaded({ key: account_key, orders: reply.data ?? [] });
        logFailure('getHistoryPackage', reply);
        setLoaded((before) => ({
          key: account_key,
          orders: before.key === account_key ? before.orders : undefined,
          hasFailed: true,
        }));
      });
    }
    return () => {
      // The answer would be of another hospital.
      isOver = true;
    };
  }, [account_key, cover]);

  useFocusEffect(getHistoryPackage);

  const { orders, hasFailed } = loaded.key === account_key ? loaded : {};
  return {
    hasHospital: !!account_key,
    orders,
    hasFailed,
    retry: getHistoryPackage,
    open: ({ id, patient }: PackageOrder) =>
      navigation.navigate(ROUTER_PATH.HOME_STACK.PACKAGE.PURCHASE_ORDER, {
        nameTitle: 'historyPackage.historyPackage',
        orderId: id,
        patientId: patient?.id,
        fromHistory: true,
      }),
  };
};
