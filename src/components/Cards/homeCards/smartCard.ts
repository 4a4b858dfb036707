import type { Language } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import type { SmartNavigation } from '@/services/types/home';
import { amountOf, currencyFormat } from '@/utils/format';
import { namesOf, textOf } from '@/utils/textOf';

const YELLOW = STYLES.ORANGE.YELLOW;
const GREEN = STYLES.GREEN.PERSIAN;
const RED = STYLES.RED.ORANGE;

interface QueueState {
  text: string;
  color: string;
  /** Whose queue the person still waits in. Nobody waits for medicine by number. */
  waitsFor?: 'clinic' | 'room';
}

const waiting: QueueState = { text: 'รอเข้ารับบริการ', color: YELLOW, waitsFor: 'clinic' };
const waitingAtRoom: QueueState = { ...waiting, waitsFor: 'room' };

/** The hospitals' own words, as their screens show them: they stay Thai in every language. */
const QUEUE_STATES = new Map<string | undefined, QueueState>([
  ['CALL', { text: 'ถึงคิวเข้ารับบริการ', color: YELLOW, waitsFor: 'room' }],
  ['APPROVED', { text: 'รอชำระค่ารักษา', color: RED, waitsFor: 'clinic' }],
  ['DRUG_GET', { text: 'รอรับยา', color: GREEN }],
  ['CLOSE', { text: 'เลยคิวรับบริการ', color: RED, waitsFor: 'clinic' }],
  ['CASH_WAIT', { text: 'ใบแจ้งรายการรักษาพยาบาล', color: GREEN, waitsFor: 'clinic' }],
  ['DRUG_WAIT', { text: 'รอจัดยา', color: YELLOW, waitsFor: 'clinic' }],
  ['CHANGE_ROOM', waitingAtRoom],
  ['SPECIFY_ROOM', waitingAtRoom],
  ['SOON', waitingAtRoom],
  ['HOLD', waitingAtRoom],
]);

export const queueState = (event?: string): QueueState => QUEUE_STATES.get(event) ?? waiting;

/** The columns beside the queue number. */
export const queueColumns = (item: SmartNavigation): { label: string; value: string }[] => {
  const { waitsFor } = queueState(item.event);
  if (!waitsFor) return [];
  // Some hospitals send their own number of a room, which means nothing to the person.
  const room = typeof item.room === 'string' ? item.room : '';
  return [
    ...(room ? [{ label: 'ห้องตรวจ :', value: room }] : []),
    { label: 'รออีก (คิว) :', value: `${item[`${waitsFor}_queue_count`] ?? '-'}` },
  ];
};

const VISIT_STATUSES = ['WAITING', 'APPROVED', 'CONFIRMED', 'CANCELLED'];

/** Nothing for a status that the app does not know. */
export const visitStatus = (status?: string | null): string | undefined =>
  status && VISIT_STATUSES.includes(status) ? `appointment.status.${status}` : undefined;

export const amountText = (amount: SmartNavigation['total_net_amt']): string => {
  const text = currencyFormat(amountOf(amount), 2);
  return text ? `${text} ฿` : '-';
};

/** Whose invoice it is, when it is a family member's. */
export const memberNames = ({ member_detail: member }: SmartNavigation, language: Language) => {
  const [first, last] = namesOf(member?.user_patient?.patient, language);
  return {
    name: [first || '-', last].filter(Boolean).join(' '),
    relation: textOf(member?.relation, 'name', language) || '-',
  };
};
