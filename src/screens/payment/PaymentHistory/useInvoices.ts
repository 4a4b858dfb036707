import { useMemo, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { usePagedList } from '@/hooks/usePagedList';
import { useFresh } from '@/hooks/useFresh';
import { handleDisplayName } from '@/screens/shared/display';
import { paymentService } from '@/services/paymentService';
import type { ApiResult, Id } from '@/services/types/core';
import type { Invoice } from '@/services/types/payment';
import { dayjs, readDate } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import type { QueryValues } from '@/utils/query';
import { serverNow } from '@/utils/serverTime';
import type { Period } from './badges';

const timeOf = ({ created_at }: Invoice): number => readDate(created_at)?.valueOf() ?? 0;

/** The hospitals date some bills ahead; those wait until their time is near. */
const isDue = (invoice: Invoice): boolean =>
  timeOf(invoice) < dayjs(serverNow()).add(2, 'hour').startOf('hour').valueOf();

/** Of a member's patient record, or the person's own. */
const getInvoiceList = async (patientId: Id | undefined, held: QueryValues): Promise<ApiResult<Invoice[]>> => {
  const query = { ...held, hasMore: held.current_page !== held.last_page };
  const reply = await (patientId === undefined
    ? paymentService.GET_INVOICE_LIST(query)
    : paymentService.GET_PATIENTS_INVOICE_LIST(patientId, query));
  if (!reply.success) return reply;
  const { data } = reply;
  return { ...reply, data: held.offset === 0 && held.period_type === 'today' ? data?.filter(isDue) : data };
};

export const useInvoices = () => {
  const { isMemberPayment = false, detailsMember } = useParams<'PaymentHistory'>();
  const navigation = useAppNavigation();
  const [period, setPeriod] = useState<Period>('today');

  const patientId = isMemberPayment ? (detailsMember?.patient?.id ?? '') : undefined;
  const query = { per_page: 10, ...(isMemberPayment && { member_id: detailsMember?.id }), period_type: period };
  const list = usePagedList(getInvoiceList, [patientId, query]);
  // A bill that has been paid meanwhile, here or in the banking app, must not ask for its money once more.
  useFresh(list);

  const { items } = list;
  const rows = useMemo(() => items && [...items].sort((a, b) => timeOf(b) - timeOf(a)), [items]);

  return {
    list: { ...list, items: rows },
    period,
    memberName: isMemberPayment ? handleDisplayName(undefined, detailsMember?.member_user) : undefined,
    title: isMemberPayment ? 'payment.medicalExpensesFamily' : 'payment.medicalExpenses',
    changeTab: setPeriod,

    open: ({ id }: Invoice) =>
      navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.DETAILS, {
        invoice_id: id,
        ...(isMemberPayment && { member_id: detailsMember?.id }),
        isHistory: period === 'history',
      }),
  };
};
