const STATUSES: Record<string, { title: string; color: string }> = {
  visit_waiting: { title: 'รอสาย', color: 'WAITING' },
  visit_call: { title: 'โทรสำเร็จ', color: 'APPROVED' },
  visit_end: { title: 'โทรไม่สำเร็จ', color: 'CANCELLED' },
  visit_lost: { title: 'สายหลุด', color: 'WAITING' },
};

export const renderTitle = (status: string): string => STATUSES[status]?.title ?? 'DEFAULT';

/** The status by which the row's card chooses its colour. */
export const renderColor = (status: string): string => STATUSES[status]?.color ?? 'DEFAULT';
