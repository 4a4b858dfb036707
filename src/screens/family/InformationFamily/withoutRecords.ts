import { ROUTER_PATH } from '@/constants/routerPath';
import type { Id } from '@/services/types/core';

const { APPOINTMENT_STACK, MYHEALTH_STACK, MYPROFILE_STACK } = ROUTER_PATH;
const { INFORMATION_FAMILY } = MYPROFILE_STACK.MY_FAMILY;

const namesOf = (tree: object): string[] =>
  Object.values(tree).flatMap((value) => (typeof value === 'string' ? [value] : namesOf(value)));

/** Above a member's page these are the member's, whatever they were opened with. */
const RECORDS = [...namesOf(MYHEALTH_STACK), MYPROFILE_STACK.HEALTH_CONSENT_CAREGIVERS];
/** The user has these too. */
const SHARED: string[] = [
  MYPROFILE_STACK.HISTORY_APPOINTMENT,
  APPOINTMENT_STACK.YOUR_APPOINTMENT,
  APPOINTMENT_STACK.STEP_8,
];
const BILLS = MYPROFILE_STACK.PAYMENT_HISTORY.MAIN;

interface Route {
  name: string;
  params?: object;
}

const ownerOf = (params: { detailsMember?: { id?: Id }; member_id?: Id } = {}) =>
  params.detailsMember?.id ?? params.member_id;

/**
 * What stays open when a member shares nothing any more: everything but the records that lie above his or her page. A
 * call, a payment and what the user opened from a message go on.
 */
export const withoutRecords = <Screen extends Route>(routes: Screen[], memberId: Id): Screen[] => {
  const isPage = ({ name, params }: Route) =>
    name === INFORMATION_FAMILY && (params as { memberId?: Id } | undefined)?.memberId === memberId;
  const page = routes.findLastIndex(isPage);
  if (page < 0) return routes;
  return routes.filter(({ name, params }, place) => {
    if (place <= page) return true;
    // Whoever pays a bill comes back to the list.
    if (name === BILLS && place < routes.length - 1) return true;
    const isTheirs = String(ownerOf(params)) === String(memberId);
    return !(RECORDS.includes(name) || (isTheirs && [...SHARED, BILLS].includes(name)));
  });
};
