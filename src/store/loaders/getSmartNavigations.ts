import { allPatients } from '@/services/ownPatients';
import type { User } from '@/services/types/core';
import type { SmartNavigation } from '@/services/types/home';
import { userService } from '@/services/userService';
import { dayAtHospital, hospitalNow, readDate } from '@/utils/date';
import type { Loader } from '../types';
import { setSmartNavigation, setSmartNavigationNews, userState } from '../user';
import { getUserMe } from './getUserMe';
import { inOrder } from './inOrder';
import { logFailure } from './logFailure';

type Kind = 'payments' | 'doctor_queues' | 'today_visits' | 'appointments';
type Item = Record<string, unknown>;
export type Navigations = { [Key in Kind]?: Item[] | null };

const PASSED_QUEUES = ['CLOSE', 'CASH_WAIT'];

/** By the hospital's calendar. */
const onDay = (items: Item[], daysAhead: number): Item[] => {
  const day = hospitalNow().add(daysAhead, 'day').format('YYYY-MM-DD');
  const time = (item: Item) => readDate(item.appointment_at as string)?.valueOf() ?? 0;
  return items
    .filter((item) => dayAtHospital(item.appointment_date as string) === day)
    .sort((one, other) => time(one) - time(other));
};

/** Of several places the one that is called, else the first, for the user and for each member or friend who waits. */
const nextQueues = (items: Item[], { patients }: Partial<User>): Item[] => {
  const open = items.filter(({ event }) => !PASSED_QUEUES.includes(event as string));
  const isOwn = ({ account, hn }: SmartNavigation) =>
    !hn || patients?.some((patient) => patient.hn === hn && patient.account?.key === account?.key);
  // A friend's number may be newer than the user's record, but nobody else has the user's.
  const personOf = (item: SmartNavigation) =>
    item.member_id ?? (isOwn(item) ? undefined : `${item.account?.key} ${item.hn}`);
  return [...new Set(open.map(personOf))].map((person) => {
    const places = open.filter((item) => personOf(item) === person);
    return places.find(({ event }) => event === 'CALL') ?? places[0];
  });
};

/** What is shown of each kind, in the order of the cards. */
const SHOWN: [Kind, (items: Item[], user: Partial<User>) => Item[]][] = [
  ['payments', (items) => items],
  ['doctor_queues', nextQueues],
  ['today_visits', (items) => onDay(items, 0)],
  ['appointments', (items) => onDay(items, 1)],
];

/** What the person has open at the hospital right now; false when there is nothing. */
export const listNavigations = (
  navigations: Navigations | null | undefined,
  user: Partial<User> = {},
): SmartNavigation[] | false => {
  if (!SHOWN.some(([kind]) => navigations?.[kind]?.length)) return false;
  return SHOWN.flatMap(([kind, choose]) =>
    choose(navigations?.[kind] ?? [], user).map((item) => ({ ...item, cardKey: kind })),
  );
};

/** A friend's record has no number until the first visit: the cards then name one that the phone has not heard of. */
const hasNewNumber = (cards: SmartNavigation[], user: Partial<User>): boolean =>
  cards.some(
    ({ member_id, account, hn }) =>
      !member_id &&
      !!hn &&
      !allPatients(user).some((patient) => patient.hn === hn) &&
      user.others?.some((other) => !other.hn && other.account?.key === account?.key),
  );

const ask = inOrder();

/**
 * After a failure the earlier cards stay: a bill or a queue number does not go because the network does. But whoever
 * waits for a turn has to know that they are old.
 */
export const getSmartNavigations = (): Loader => async (dispatch, getState) => {
  const isNews = ask();
  const fail = (failure: unknown) => {
    logFailure('getSmartNavigations', failure);
    const { at } = userState(getState()).smartNavigationNews;
    if (isNews(false)) dispatch(setSmartNavigationNews({ at, isMissing: true }));
  };
  try {
    const result = await userService.GET_NAVIGATIONS({ force: true });
    if (result.success !== true) return fail(result);
    if (!isNews(true)) return;
    const { user } = userState(getState());
    const cards = listNavigations(result.data as Navigations, user);
    dispatch(setSmartNavigation(cards));
    dispatch(setSmartNavigationNews({ at: Date.now(), isMissing: false }));
    // The cards take the name from there.
    if (cards && hasNewNumber(cards, user)) void dispatch(getUserMe());
  } catch (error) {
    fail(error);
  }
};
