import { useState } from 'react';
import { FEWEST, MOST } from '@/components/Stepper';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLike } from '@/hooks/useLike';
import { useLoad } from '@/hooks/useLoad';
import { unlessGone } from '@/services/answers';
import { packageService } from '@/services/packageService';
import type { Id } from '@/services/types/core';
import type { PackageOption } from '@/services/types/package';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { dayjs } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { useBuyer } from './useBuyer';

const { HOSPITAL_SYNC, PACKAGE } = ROUTER_PATH.HOME_STACK;

const getPackage = (id: Id) => unlessGone(packageService.GET_PACKAGE_BY_ID(id));

export const usePackageDetails = () => {
  const { itemSelected } = useParams<'PackageDetails'>();
  const id = itemSelected?.id;
  const { isGuest } = useAppSelector(userState);
  const navigation = useAppNavigation();
  const like = useLike();
  const {
    data: offer,
    hasFailed,
    reload,
    refresh,
  } = useLoad(getPackage, id !== undefined && [id], { mayBeNone: true });
  const patientId = useBuyer(offer ?? undefined);
  const [itemCount, setItemCount] = useState(FEWEST);
  const [isChoosing, setChoosing] = useState(false);

  return {
    offer,
    hasFailed,
    /** It is no longer sold, or the screen was opened without one. */
    isMissing: id === undefined || offer === null,
    canBuy: !isGuest && !!offer?.package_items?.length,
    itemCount,
    isChoosing,

    retry: reload,
    add: () => setItemCount((count) => Math.min(count + 1, MOST)),
    remove: () => setItemCount((count) => Math.max(count - 1, FEWEST)),
    openOptions: () => {
      if (patientId !== undefined) setChoosing(true);
      // Only a patient of the hospital can buy.
      else navigation.navigate(HOSPITAL_SYNC, { isToBuy: true });
    },
    closeOptions: () => setChoosing(false),
    showAll: () => navigation.replace(PACKAGE.MAIN),

    patchLikePackageById: () =>
      offer &&
      like(
        offer,
        () => dayjs().format('YYYY-MM-DD HH:mm:ss'),
        (body) => packageService.LIKE_PACKAGE_BY_ID(offer.id, body),
        refresh,
      ),

    buy: (package_items: PackageOption[]) => {
      if (!offer) return;
      navigation.navigate(PACKAGE.MY_CART, {
        itemSelected: { ...offer, package_items, itemCount },
      });
    },
  };
};
