import { useCallback, useEffect, useState } from 'react';
import type { PackageOption, Package } from '@/services/types/package';
import { FEWEST, MOST } from '@/components/Stepper';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLike } from '@/hooks/useLike';
import { packageService } from '@/services/packageService';
import { useAppSelector } from '@/store';
import { logFailure } from '@/store/loaders/logFailure';
import { userState } from '@/store/user';
import { dayjs } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useBuyer } from './useBuyer';

const { HOSPITAL_SYNC, PACKAGE } = ROUTER_PATH.HOME_STACK;

export const usePackageDetails = () => {
  const { itemSelected } = useParams<'PackageDetails'>();
  const id = itemSelected?.id;
  const { isGuest } = useAppSelector(userState);
  const navigation = useAppNavigation();
  const like = useLike();
  const [offer, setOffer] = useState<Package>();
  const patientId = useBuyer(offer);
  const [hasFailed, setFailed] = useState(false);
  const [itemCount, setItemCount] = useState(FEWEST);
  const [isChoosing, setChoosing] = useState(false);

  const getPackageById = useCallback(() => {
    if (id === undefined) return undefined;
    return packageService.GET_PACKAGE_BY_ID(id).then((reply) => {
      if (reply.success) setOffer(reply.data);
      else logFailure('getPackageById', reply);
      setFailed(!reply.success);
    });
  }, [id]);

  useEffect(() => {
    void getPackageById();
  }, [getPackageById]);

  return {
    offer,
    hasFailed,
    /** The screen was opened without a package. */
    isMissing: id === undefined,
    canBuy: !isGuest && !!offer?.package_items?.length,
    itemCount,
    isChoosing,

    retry: () => {
      setFailed(false);
      void getPackageById();
    },
    add: () => setItemCount((count) => Math.min(count + 1, MOST)),
    remove: () => setItemCount((count) => Math.max(count - 1, FEWEST)),
    /** Only a patient of a hospital can buy. */
    openOptions: () => (patientId === undefined ? navigation.navigate(HOSPITAL_SYNC) : setChoosing(true)),
    closeOptions: () => setChoosing(false),
    showAll: () => navigation.replace(PACKAGE.MAIN),

    patchLikePackageById: () =>
      offer &&
      like(
        offer,
        () => dayjs().format('YYYY-MM-DD HH:mm:ss'),
        (body) => packageService.LIKE_PACKAGE_BY_ID(offer.id, body),
        getPackageById,
      ),

    buy: (package_items: PackageOption[]) => {
      if (!offer) return;
      navigation.navigate(PACKAGE.MY_CART, {
        itemSelected: { ...offer, package_items, itemCount },
      });
    },
  };
};
