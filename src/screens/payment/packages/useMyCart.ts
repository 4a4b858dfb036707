import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppSelector } from '@/store';
import { allHospital, selectCurrentHospital } from '@/store/userHospitals';
import { currencyFormat } from '@/utils/format';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { totalOf } from '@/utils/packages';

export const useMyCart = () => {
  const { itemSelected: offer } = useParams<'MyCart'>();
  const navigation = useAppNavigation();
  const hospitals = useAppSelector(allHospital);
  const current = useAppSelector(selectCurrentHospital);
  const [rows, setRows] = useState(() => offer?.package_items.filter(({ check }) => check) ?? []);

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
      // Home also shows packages of hospitals other than the current one.
      const seller = hospitals.find(({ key }) => key === offer.account?.key) ?? (current || undefined);
      navigation.navigate(ROUTER_PATH.HOME_STACK.PACKAGE.CHECKOUT_CART, {
        itemSelected: { id: offer.id, sumTotal, package_items: rows, patientId: seller?.patient?.id },
      });
    },
  };
};
