import type { Localised } from '@/services/types/core';
import type { NotificationCounts } from '@/services/types/home';

export interface NotificationCategory extends Localised<'title'> {
  id: string;
  /** Goes out as the filter of the list, and names the category's unread count. */
  type: string;
  check: boolean;
  /** Holds something unread, in spite of its name. */
  hasSeen: boolean;
}

export const ALL = 'all';

const CATEGORIES: Omit<NotificationCategory, 'check' | 'hasSeen'>[] = [
  { id: '1', type: ALL, title_th: 'ทั้งหมด', title_en: 'All' },
  { id: '2', type: 'health', title_th: 'สุขภาพ', title_en: 'Health' },
  { id: '3', type: 'finance', title_th: 'การเงิน', title_en: 'Finance' },
  { id: '4', type: 'queue', title_th: 'ติดตามคิว', title_en: 'Queue' },
  { id: '5', type: 'other', title_th: 'เกี่ยวกับโรงพยาบาล', title_en: 'About Us' },
];

export const categoriesFor = (chosen: string, unread: NotificationCounts): NotificationCategory[] => {
  const hasUnread = ({ type }: { type: string }) => unread[type] > 0;
  return CATEGORIES.map((category) => ({
    ...category,
    check: category.type === chosen,
    hasSeen: category.type === ALL ? CATEGORIES.some(hasUnread) : hasUnread(category),
  }));
};
