import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useFresh } from '@/hooks/useFresh';
import { useLoad } from '@/hooks/useLoad';
import { packageService } from '@/services/packageService';
import { currencyFormat } from '@/utils/format';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { totalOf } from '@/utils/packages';
import { asSold } from './shop';
import { useBuyer } from './useBuyer';

export const useMyCart = () => {
  const { itemSelected: offer } = useParams<'MyCart'>();
  const navigation = useAppNavigation();
  const patientId = useBuyer(offer);
  const sold = useLoad(packageService.GET_PACKAGE_BY_ID, offer && [offer.id]);
  useFresh(sold);
  const [chosen, setRows] = useState(() => offer?.package_items.filter(({ check }) => check) ?? []);

  const rows = asSold(chosen, sold.data);
  const total = totalOf(rows);
  const sumTotal = rows.length ? (currencyFormat(total, 2) ?? '-') : '0';
  type Row = (typeof rows)[number];

  return {
    offer,
    rows,
    sumTotal,
    canBuy: !!total,

    add: ({ id }: Row, step: 1 | -1) =>
      setRows((before) => before.map((row) => (row.id === id ? { ...row, qty: (row.qty ?? 1) + step } : row))),
    remove: ({ id }: Row) => setRows((before) => before.filter((row) => row.id !== id)),
    goBack: navigation.goBack,

    buy: () => {
      if (!offer) return;
      navigation.navigate(ROUTER_PATH.HOME_STACK.PACKAGE.CHECKOUT_CART, {
        itemSelected: { id: offer.id, sumTotal, package_items: rows, patientId },
      });
    },
  };
};
