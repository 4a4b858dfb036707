import type { Room, VisitPlace } from '@/services/types/teleconsultation';
import { type KnownVisit, NO_VISIT, type VisitState } from '@/store/visit';
import type { AppEvents } from '@/utils/Event';

export type VisitRequest = AppEvents['CREATE_NEW_VISIT'];

/** What the platform says of a visit when it is asked: its state, and the room where there is one to enter. */
export interface VisitAnswer {
  state?: string;
  room?: Room;
}

/** What may happen to a visit. */
export type VisitNews =
  | { what: 'requested'; request: VisitRequest }
  /** The clinic has taken the patient's request. */
  | { what: 'opened'; place: VisitPlace }
  /** A word of the clinic; its topic may name the visit. */
  | { what: 'told'; topic: string; text: string }
  /** Without an answer, nobody knows. */
  | { what: 'answered'; id: string; question: number; answer?: VisitAnswer }
  /** It is time to ask once more. */
  | { what: 'due'; id: string; question: number }
  /** From now on no word of the clinic is missed. */
  | { what: 'connected' }
  | { what: 'disconnected' }
  /** The person is back in the app. */
  | { what: 'returned' }
  /** The person wants into the call, again or once more. */
  | { what: 'entering' }
  /** The screen of the call has gone. */
  | { what: 'left' }
  /** The meeting has ended by itself, or its page has failed. */
  | { what: 'interrupted'; hasFailed: boolean }
  | { what: 'signedOut' };

/** What is to be done about it, one after the other. */
export type VisitTask =
  | { to: 'request'; request: VisitRequest }
  | { to: 'record' | 'connect' | 'transfer'; place: VisitPlace }
  | { to: 'disconnect'; forgets?: boolean }
  | { to: 'show'; screen: 'WaitingCall' | 'QarTeleSeachClinic' | 'ConfereceCall' }
  | { to: 'closeScreens' }
  | { to: 'ask'; id: string; question: number; isInCall: boolean }
  | { to: 'askLater'; id: string; question: number };

const CALLING = 'PATIENT_CALLING';
const HOLDING = 'PATIENT_HOLDING';
const OVER = ['PATIENT_FINISHED', 'PATIENT_FINISHING'];
const OUTSIDE = [HOLDING, 'PATIENT_WAITING', ...OVER];

/** Whether there may be a room to enter. During a call the platform may have states of its own. */
export const mayHaveRoom = (state: string | undefined, isInCall: boolean): boolean =>
  state === CALLING || (isInCall && !OUTSIDE.includes(state ?? ''));

/** "clinics/{clinic}/patients/{client}/visits/{visit}" names a visit. */
const namedVisit = (topic: string): string | undefined => {
  const levels = topic.split('/');
  return levels[4] === 'visits' ? levels[5] || undefined : undefined;
};

const newVisit = (id: string | number): KnownVisit => ({
  id: String(id),
  isCalled: false,
  isLeft: false,
  hasFailed: false,
  question: 0,
});

/** The course of a visit: from what is known and what has happened to what is known now, and what to do. */
export const followVisit = (before: VisitState, news: VisitNews): { now: VisitState; todo: VisitTask[] } => {
  const now: VisitState = { ...before, visits: before.visits.map((visit) => ({ ...visit })) };
  const todo: VisitTask[] = [];

  const find = (id?: string) => now.visits.find((visit) => visit.id === id);
  const isIn = ({ id }: KnownVisit) => now.call?.id === id;

  /** Answers to earlier questions, and those that were still to be asked, count no longer. */
  const count = (visit: KnownVisit) => (visit.question = now.questions += 1);
  const ask = (visit: KnownVisit) =>
    void todo.push({ to: 'ask', id: visit.id, question: count(visit), isInCall: isIn(visit) });
  /** The clinic may have called or finished meanwhile, and says so only once. */
  const askAnew = (visit: KnownVisit) => {
    visit.isLeft = false;
    ask(visit);
  };
  const askLater = (visit: KnownVisit) => void todo.push({ to: 'askLater', id: visit.id, question: count(visit) });

  const comeBack = () => {
    if (!now.place || now.presence !== 'away') return;
    now.presence = 'coming';
    todo.push({ to: 'connect', place: now.place });
  };
  /** The clinic must not wait for somebody who cannot come in. */
  const stayAway = () => {
    if (now.presence !== 'away') todo.push({ to: 'disconnect' });
    now.presence = 'away';
  };

  const enter = (visit: KnownVisit, room?: Room) => {
    Object.assign(visit, { isCalled: true, isLeft: false, hasFailed: false });
    if (room || !isIn(visit)) now.call = { id: visit.id, room };
    todo.push({ to: 'show', screen: 'ConfereceCall' });
  };
  const call = (visit?: KnownVisit) => {
    if (!visit) return;
    enter(visit);
    ask(visit);
  };
  /** The call is over, the visit is not: another doctor may be calling, else the person waits on. */
  const waitOn = () => {
    now.call = undefined;
    call(now.visits.find(({ isCalled, isLeft }) => isCalled && !isLeft));
    if (!now.call) todo.push({ to: 'show', screen: 'QarTeleSeachClinic' });
  };

  const hold = (visit: KnownVisit) => {
    visit.isCalled = false;
    count(visit);
    if (!now.call || isIn(visit)) waitOn();
  };
  const end = (visit: KnownVisit) => {
    now.visits = now.visits.filter((one) => one !== visit);
    if (now.visits.length) return isIn(visit) ? waitOn() : undefined;
    Object.assign(now, NO_VISIT, { questions: now.questions });
    todo.push({ to: 'disconnect' }, { to: 'closeScreens' });
  };

  const hear = (topic: string, text: string) => {
    const named = namedVisit(topic);
    const id = named ?? now.call?.id ?? now.visits[0]?.id;
    if (!id) return;
    let visit = find(id);
    if (!visit && [CALLING, HOLDING].includes(text)) {
      // The answer to the request that made it was lost.
      visit = newVisit(id);
      now.visits.push(visit);
    }
    if (!visit) return;
    if (text === HOLDING) hold(visit);
    else if (OVER.includes(text)) end(visit);
    else if (text === CALLING) call(visit);
    else if (named && visit.isCalled) ask(visit);
  };

  /** There is no way in yet. A call that runs goes on all the same. */
  const miss = (visit: KnownVisit, isUnknown: boolean) => {
    askLater(visit);
    if (!visit.isCalled || now.call?.room) return;
    // A room may still come with the clinic's next word.
    if (isUnknown || visit.hasFailed) stayAway();
    visit.hasFailed = true;
  };

  const learn = (visit: KnownVisit, { state, room }: VisitAnswer) => {
    if (OVER.includes(state ?? '')) end(visit);
    else if (!mayHaveRoom(state, isIn(visit))) {
      if (isIn(visit)) hold(visit);
      visit.isCalled = false;
    } else {
      visit.isCalled = true;
      if (!room) return miss(visit, false);
      // Another doctor's call is not broken off.
      if (now.call && !isIn(visit)) return;
      if (now.call) now.call = { id: visit.id, room };
      else if (!visit.isLeft) enter(visit, room);
      visit.hasFailed = false;
    }
    comeBack();
  };

  const open = (place: VisitPlace) => {
    Object.assign(now, NO_VISIT, { questions: now.questions, place, visits: [newVisit(place.currentVisit.id)] });
    // The doctor of an earlier visit is left with it.
    if (before.place) todo.push({ to: 'closeScreens' });
    todo.push({ to: 'record', place }, { to: 'show', screen: 'WaitingCall' });
    todo.push({ to: before.place ? 'transfer' : 'connect', place });
  };

  const inCall = find(now.call?.id);
  const asked =
    'id' in news ? now.visits.find(({ id, question }) => id === news.id && question === news.question) : undefined;

  switch (news.what) {
    case 'requested':
      // The doctor alone ends a call: who asks for another one finds this one again.
      if (now.call) todo.push({ to: 'show', screen: 'ConfereceCall' });
      else todo.push({ to: 'request', request: news.request });
      break;
    case 'opened':
      // A doctor of the earlier visit who has called meanwhile comes first.
      if (!now.call) open(news.place);
      break;
    case 'told':
      hear(news.topic, news.text);
      break;
    case 'answered':
      if (asked && news.answer) learn(asked, news.answer);
      else if (asked) miss(asked, true);
      break;
    case 'due':
      if (asked) ask(asked);
      break;
    case 'connected':
      if (!now.place || now.presence === 'away') break;
      now.presence = 'here';
      todo.push({ to: 'record', place: now.place });
      now.visits.forEach(askAnew);
      break;
    case 'disconnected':
      if (now.place && now.presence !== 'away') now.presence = 'lost';
      break;
    case 'returned':
      now.visits.forEach(askAnew);
      break;
    case 'entering':
      call(inCall ?? now.visits.find(({ isCalled }) => isCalled));
      break;
    case 'left':
      // Who never got in still waits for that.
      if (inCall) inCall.isLeft = !!now.call?.room;
      now.call = undefined;
      break;
    case 'interrupted':
      if (!inCall) break;
      now.call = { id: inCall.id };
      inCall.hasFailed = news.hasFailed;
      askLater(inCall);
      break;
    case 'signedOut':
      Object.assign(now, NO_VISIT);
      todo.push({ to: 'disconnect', forgets: true });
  }
  return { now, todo };
};
