/*
 * Holds the notifications of a few named people and answers the routes that list them, mark them
 * as read and count the unread ones. inbox builds a list for each of those people, and the routes
 * reach it through listOf. Reading an item changes it in place, so the list and the counts agree
 * afterwards as long as inbox returns the same map for a world.
 */
import type { NotificationCounts, NotificationItem } from '@/services/types/home';
import { found, ok, paged, type Routes } from '../routes';
import { minutesAgo } from '../time';
import { kept, personNamed, type Person, type World } from '../world';
import { memberDetail } from './family';

/**
 * An item that starts as read was acknowledged five minutes after it was sent, so give it more
 * than five minutes of age, or that time lies in the future.
 */
const notification = (
  id: number,
  minutes: number,
  notification_type: NotificationItem['notification_type'],
  title: [th: string, en: string],
  body: [th: string, en: string],
  target: Pick<NotificationItem, 'click_action' | 'click_id' | 'member_id' | 'patient_id'>,
  read = false,
): NotificationItem => ({
  id,
  notification_type,
  alert_title_th: title[0],
  alert_title_en: title[1],
  alert_body_th: body[0],
  alert_body_en: body[1],
  notified_at: minutesAgo(minutes),
  created_at: minutesAgo(minutes),
  acknowledged_at: read ? minutesAgo(minutes - 5) : null,
  ...target,
});

/**
 * In minutes, the unit that notification expects.
 */
const DAY = 24 * 60;

/**
 * The tips get ids 910 to 921 and ages of 2 to 13 days, and the first two are unread. With the
 * three items above them, the unread counts start at health 2, finance 1, queue 1 and other 1.
 * Invoice 70001 is the bill in busyDay of navigations.ts, so keep the id and the amount the same
 * in both.
 */
const busy = (): NotificationItem[] => [
  notification(
    901,
    3,
    'queue',
    ['ใกล้ถึงคิวของท่านแล้ว', 'It is almost your turn'],
    ['คิว A027 คลินิกอายุรกรรม รออีก 2 คิว', 'Queue A027, Internal Medicine Clinic: two patients before you'],
    { click_action: 'OPEN_HOME' },
  ),
  notification(
    902,
    35,
    'finance',
    ['ใบแจ้งรายการรักษาพยาบาล', 'Your statement of charges'],
    ['ยอดชำระ 3,450.50 บาท ชำระได้ในแอปพลิเคชัน', '3,450.50 baht; you can pay it in the app'],
    { click_action: 'OPEN_INVOICE', click_id: 70001 },
  ),
  notification(
    903,
    DAY,
    'health',
    ['พรุ่งนี้ท่านมีนัดกับแพทย์', 'You see your doctor tomorrow'],
    ['คลินิกทันตกรรม เวลา 10:15 น. โปรดมาก่อนเวลานัด 15 นาที', 'Dental Clinic, 10:15. Please come 15 minutes early.'],
    { click_action: 'OPEN_APPOINTMENT', click_id: 72003 },
  ),
  ...Array.from({ length: 12 }, (_, index) =>
    notification(
      910 + index,
      DAY * (index + 2),
      (['other', 'health', 'finance'] as const)[index % 3],
      ['เคล็ดลับสุขภาพประจำสัปดาห์', 'This week’s health tip'],
      ['ดื่มน้ำให้เพียงพอและลุกเดินทุกชั่วโมง', 'Drink enough water and take a few steps every hour'],
      { click_action: 'OPEN_HOME' },
      index > 1,
    ),
  ),
];

/** About the people whom the father looks after. */
const forOthers = (world: World, father: Person): NotificationItem[] => {
  // The ids tell the app which family member an item concerns; member_id is looked up from the
  // father's side.
  const member = (patient_id: number) => ({ patient_id, member_id: memberDetail(world, father, patient_id).member_id });
  return [
    notification(
      941,
      25,
      'finance',
      ['ใบแจ้งรายการรักษาพยาบาลของสมาชิก', 'A family member’s statement of charges'],
      ['ยอดชำระ 1,280.00 บาท ชำระได้ในแอปพลิเคชัน', '1,280.00 baht; you can pay it in the app'],
      { click_action: 'OPEN_INVOICE', click_id: 70032, ...member(9032) },
    ),
    notification(
      942,
      50,
      'health',
      ['สมาชิกของท่านมีนัดกับแพทย์', 'A family member sees the doctor'],
      ['คลินิกกุมารเวชกรรม เวลา 09:30 น.', 'Children’s Clinic, 09:30'],
      { click_action: 'OPEN_APPOINTMENT', click_id: 72201, ...member(9032) },
    ),
  ];
};

export const inbox = kept((world: World) => {
  // Two calls of busy give two sets of items with equal ids, so reading 901 as one person leaves
  // it unread for the other.
  const lists = new Map<Person['uuid'], NotificationItem[]>();
  lists.set(personNamed(world, 'adult').uuid, busy());
  lists.set(personNamed(world, 'longNames').uuid, busy());
  const father = personNamed(world, 'father');
  lists.set(father.uuid, forOthers(world, father));
  return lists;
});

/**
 * A person without an entry gets a new empty list that is not stored.
 */
const listOf = (world: World, person: Person): NotificationItem[] => inbox(world).get(person.uuid) ?? [];

const read = (item: NotificationItem): void => {
  // The first time of reading is kept; opening the item again does not move it.
  item.acknowledged_at ??= new Date().toISOString();
};

export const notifications: Routes = {
  'GET /user-api/users/me/notifications': ({ world, person, query }) =>
    paged<NotificationItem>(
      listOf(world, person).filter(({ notification_type }) => !query.type || notification_type === query.type),
      query,
    ),

  'PATCH /user-api/users/me/notifications/{notificationId}': ({ world, person, params }) => {
    // The search stays within the person's own list, so an id from another inbox is not found
    // unless this one has it too.
    const item = found(listOf(world, person).find(({ id }) => String(id) === params.notificationId));
    read(item);
    return ok<NotificationItem>(item);
  },

  'GET /user-api/users/me/notification_count': ({ world, person, query }) => {
    const items = listOf(world, person);
    // Marking comes before counting, so this same reply already reports zero everywhere.
    if (query.mark_as_read === 'all') items.forEach(read);
    const counts: NotificationCounts = { health: 0, finance: 0, queue: 0, other: 0 };
    // An item without a type counts as 'other'.
    for (const { acknowledged_at, notification_type = 'other' } of items)
      if (!acknowledged_at) counts[notification_type] += 1;
    return ok<NotificationCounts>(counts);
  },
};
