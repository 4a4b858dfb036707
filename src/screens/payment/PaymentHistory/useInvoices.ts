import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { paymentService } from '@/services/paymentService';
import type { ApiResult, Page } from '@/services/types/core';
import type { Invoice } from '@/services/types/payment';
import { logFailure } from '@/store/loaders/logFailure';
import { dayjs, readDate } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { serverNow } from '@/utils/serverTime';
import { onReturn } from '../onReturn';
import type { Period } from './badges';

interface List {
  /** Absent until the first page has come. */
  rows?: Invoice[];
  page: Partial<Page> & { hasMore: boolean };
  hasFailed?: boolean;
}

const FIRST_PAGE = { per_page: 10, offset: 0, hasMore: false };
const EMPTY: List = { page: FIRST_PAGE };

const timeOf = ({ created_at }: Invoice): number => readDate(created_at)?.valueOf() ?? 0;

const newestFirst = (rows: Invoice[]): Invoice[] => [...rows].sort((a, b) => timeOf(b) - timeOf(a));

const without = (rows: Invoice[], others: Invoice[]): Invoice[] =>
  rows.filter(({ id }) => !others.some((other) => other.id === id));

/** The hospitals date some bills ahead; those wait until their time is near. */
const isDue = (invoice: Invoice): boolean =>
  timeOf(invoice) < dayjs(serverNow()).add(2, 'hour').startOf('hour').valueOf();

export const useInvoices = () => {
  const { isMemberPayment, detailsMember } = useParams<'PaymentHistory'>();
  const navigation = useAppNavigation();
  const [lists, setLists] = useState<Record<Period, List>>({ today: EMPTY, history: EMPTY });
  const [isLoadingMore, setLoadingMore] = useState(false);
  /** `length`: whoever comes back to a long list finds it as long. */
  const latest = useRef({ period: 'today' as Period, asked: 0, length: FIRST_PAGE.per_page });

  const ask = useCallback(
    async (query: object, period_type: Period): Promise<ApiResult<Invoice[]>> => {
      const getInvoiceList = () => paymentService.GET_INVOICE_LIST({ ...query, period_type });
      const getPatientInvoiceList = async (): Promise<ApiResult<Invoice[]>> => {
        const patientId = detailsMember?.patient?.id;
        if (patientId === undefined) return { success: false };
        return paymentService.GET_PATIENTS_INVOICE_LIST(patientId, {
          ...query,
          member_id: detailsMember?.id,
          period_type,
        });
      };
      return isMemberPayment === true ? getPatientInvoiceList() : getInvoiceList();
    },
    [isMemberPayment, detailsMember],
  );

  const put = (period: Period, change: (list: List) => List) =>
    setLists((before) => ({ ...before, [period]: change(before[period]) }));

  const load = useCallback(
    async (period: Period, held?: List['page']): Promise<void> => {
      const own = (latest.current.asked += 1);
      const query = held
        ? // The server counts from one.
          { ...held, offset: (held.per_page ?? 0) * (held.current_page ?? 0) + 1 }
        : { ...FIRST_PAGE, per_page: latest.current.length };
      const reply = await ask(query, period);
      // Of several answers only the one to the last question counts.
      if (own !== latest.current.asked) return;
      if (reply?.success !== true) {
        logFailure('getInvoiceList', reply);
        return put(period, (list) => ({ ...list, hasFailed: true }));
      }
      const { data: received = [], page } = reply;
      if (page) latest.current.length = page.per_page * page.current_page;
      const first = period === 'today' ? received.filter(isDue) : received;
      put(period, ({ rows = [] }) => ({
        rows: newestFirst(held ? [...without(rows, received), ...received] : first),
        page: { ...page, hasMore: !!page && page.current_page !== page.last_page },
      }));
    },
    [ask],
  );

  // Each return looks again: a bill that has been paid meanwhile must not ask for its money once more.
  useFocusEffect(
    useCallback(() => {
      const look = () => void load(latest.current.period);
      look();
      return onReturn(look);
    }, [load]),
  );

  const reload = (period: Period) => {
    latest.current.length = FIRST_PAGE.per_page;
    put(period, () => EMPTY);
    void load(period);
  };

  return {
    lists,
    isLoadingMore,
    title: isMemberPayment === true ? 'payment.medicalExpensesFamily' : 'payment.medicalExpenses',
    reload,

    changeTab: (period: Period) => {
      latest.current.period = period;
      reload(period);
    },

    loadMore: async (period: Period) => {
      const { page, rows } = lists[period];
      if (period !== latest.current.period || isLoadingMore || !rows || !page.hasMore) return;
      setLoadingMore(true);
      await load(period, page);
      setLoadingMore(false);
    },

    open: (period: Period, { id }: Invoice) =>
      navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.DETAILS, {
        invoice_id: id,
        ...(isMemberPayment === true && { member_id: detailsMember?.id }),
        isHistory: period === 'history',
      }),
  };
};
