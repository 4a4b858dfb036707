import type { Invoice } from '@/services/types/payment';
import { statusKeyOf } from '@/utils/paymentStatus';

export type Period = 'today' | 'history';

/** How a card colours its title. Among the open bills only what asks for something stands out. */
const BADGES: Record<Period, Map<string | undefined, string>> = {
  today: new Map([
    ['payment_pending', 'WAITING'],
    ['payment_failed', 'CANCELLED'],
  ]),
  history: new Map([
    ['payment_pending', 'WAITING'],
    ['paid', 'APPROVED'],
    ['payment_cancelled', 'CANCELLED'],
    ['payment_failed', 'CANCELLED'],
    ['receipt_failed', 'CANCELLED'],
  ]),
};

export const renderColor = (period: Period, invoice: Invoice): string =>
  BADGES[period].get(statusKeyOf(invoice.payment_status)) ?? 'DEFAULT';
