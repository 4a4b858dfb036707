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
  /** The person would rather wait on than ask for another visit. */
  | { what: 'kept' }
  /** The clinic has taken the patient's request. */
  | { what: 'opened'; place: VisitPlace; request: VisitRequest }
  /** The app, or its window, had been closed during this visit. */
  | { what: 'found'; visit: VisitState }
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
  /** The person wants back to the visit: into the call where there is one, else to where he or she waits. */
  | { what: 'entering' }
  /** The person has turned the microphone or the camera off, or on again. */
  | { what: 'switched'; sending: Partial<VisitState['sending']> }
  /** The screen of the call has gone. */
  | { what: 'left' }
  /** The person waits no longer, whatever the clinic does. */
  | { what: 'givenUp' }
  /** The meeting has ended by itself, which leaves an empty room, or its page has failed, which leaves the doctor. */
  | { what: 'interrupted'; hasFailed: boolean }
  | { what: 'signedOut' };

/** What is to be done about it, one after the other. */
export type VisitTask =
  | { to: 'request'; request: VisitRequest }
  | { to: 'record' | 'connect' | 'transfer'; place: VisitPlace }
  | { to: 'disconnect'; forgets?: boolean }
  | { to: 'show'; screen: VisitState['waitsIn'] | 'ConfereceCall' }
  | { to: 'closeScreens' }
  | { to: 'tellEnd' }
  /** What is known now is needed where the app is started anew. */
  | { to: 'keep' }
  /** Only a visit in whose call nobody is can be too old. */
  | { to: 'ask'; id: string; question: number; isInCall: boolean; openedAt?: number }
  | { to: 'askLater'; id: string; question: number };

const CALLING = 'PATIENT_CALLING';
const HOLDING = 'PATIENT_HOLDING';
const OVER = ['PATIENT_FINISHED', 'PATIENT_FINISHING'];
const OUTSIDE = [HOLDING, 'PATIENT_WAITING', ...OVER];

/**
 * The clinic's word is faster than the platform: its record follows, and the room opens, some seconds later. With the
 * time between two questions this makes half a minute.
 */
const MOST_TRIES = 10;

/** Whether there may be a room to enter. During a call the platform may have states of its own. */
export const mayHaveRoom = (state: string | undefined, isInCall: boolean): boolean =>
  state === CALLING || (isInCall && !OUTSIDE.includes(state ?? ''));

/** "clinics/{clinic}/patients/{client}/visits/{visit}" names a visit. */
const namedVisit = (topic: string): string | undefined => {
  const levels = topic.split('/');
  return levels[4] === 'visits' ? levels[5] || undefined : undefined;
};

/** The platform adds nothing to an open visit: other words are another request. */
const wishOf = ({ clinic_data, doctor_id, symptom_id, patient_symptom, photos, photo_ids }: VisitRequest): string =>
  [clinic_data.id, doctor_id, symptom_id, patient_symptom, photos?.length ? photo_ids : ''].join('/');

const newVisit = (id: string | number): KnownVisit => ({
  id: String(id),
  isCalled: false,
  isLeft: false,
  hasFailed: false,
  question: 0,
  tries: 0,
  doubts: 0,
});

/**
 * The course of a visit: from what is known and what has happened to what is known now, and what to do. Only a call that
 * the person has not heard of yet, or his or her own press, leads before the camera.
 */
export const followVisit = (before: VisitState, news: VisitNews): { now: VisitState; todo: VisitTask[] } => {
  const now: VisitState = { ...before, visits: before.visits.map((visit) => ({ ...visit })) };
  const todo: VisitTask[] = [];

  const find = (id?: string) => now.visits.find((visit) => visit.id === id);
  const isIn = ({ id }: KnownVisit) => now.call?.id === id;
  const show = (screen: Extract<VisitTask, { to: 'show' }>['screen']) => void todo.push({ to: 'show', screen });

  /** Answers to earlier questions, and those that were still to be asked, count no longer. */
  const count = (visit: KnownVisit) => (visit.question = now.questions += 1);
  const ask = (visit: KnownVisit) => {
    const openedAt = isIn(visit) ? undefined : now.place?.openedAt;
    todo.push({ to: 'ask', id: visit.id, question: count(visit), isInCall: visit.isCalled, openedAt });
  };
  const askLater = (visit: KnownVisit) => void todo.push({ to: 'askLater', id: visit.id, question: count(visit) });
  /** The clinic may have called or finished meanwhile, and says so only once. */
  const catchUp = (visit: KnownVisit) => {
    ask(visit);
    // What it did in the last seconds may not stand in the record yet.
    todo.push({ to: 'askLater', id: visit.id, question: visit.question });
  };

  const comeBack = () => {
    if (!now.place || now.presence !== 'away') return;
    now.presence = 'coming';
    todo.push({ to: 'connect', place: now.place });
  };
  /** From now on the clinic's last word may be out of date. */
  const missWords = () => {
    for (const visit of now.visits) visit.doubts = Math.min(visit.doubts, 1);
  };
  /** The clinic must not wait for somebody who cannot come in. */
  const stayAway = () => {
    if (now.presence !== 'away') todo.push({ to: 'disconnect' });
    now.presence = 'away';
    missWords();
  };

  const enter = (visit: KnownVisit, room?: Room) => {
    Object.assign(visit, { isCalled: true, isLeft: false, hasFailed: false, tries: 0 });
    if (room || !isIn(visit)) now.call = { id: visit.id, room };
    now.wanted = undefined;
    show('ConfereceCall');
  };
  const call = (visit?: KnownVisit) => {
    if (!visit) return;
    enter(visit);
    catchUp(visit);
  };
  /** The call is over, the visit is not: another doctor may be calling, else the person waits on. */
  const waitOn = () => {
    now.call = undefined;
    call(now.visits.find(({ isCalled, isLeft }) => isCalled && !isLeft));
    if (now.call) return;
    now.waitsIn = 'QarTeleSeachClinic';
    show(now.waitsIn);
  };
  const goBack = () => {
    const called = find(now.call?.id) ?? now.visits.find(({ isCalled }) => isCalled);
    if (called) call(called);
    else if (now.place) show(now.waitsIn);
  };

  const hold = (visit: KnownVisit) => {
    // The next call is another one.
    Object.assign(visit, { isCalled: false, isLeft: false, tries: 0 });
    count(visit);
    if (!now.call || isIn(visit)) waitOn();
  };
  /** The platform lets nobody take a request back: the clinic sees that the person has gone. */
  const goAway = () => {
    Object.assign(now, NO_VISIT, { questions: now.questions });
    todo.push({ to: 'disconnect' });
  };
  const end = (visit: KnownVisit) => {
    now.visits = now.visits.filter((one) => one !== visit);
    todo.push({ to: 'keep' });
    if (now.visits.length) {
      comeBack();
      return isIn(visit) ? waitOn() : undefined;
    }
    goAway();
    todo.push({ to: 'tellEnd' }, { to: 'closeScreens' });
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
      todo.push({ to: 'keep' });
    }
    if (!visit) return;
    if ([CALLING, HOLDING].includes(text)) visit.doubts = MOST_TRIES;
    if (OVER.includes(text)) end(visit);
    else if (text === CALLING) call(visit);
    else if (text === HOLDING) {
      hold(visit);
      ask(visit);
    } else if (named && visit.isCalled) ask(visit);
  };

  /** There is no way in yet. A call that runs goes on all the same. */
  const miss = (visit: KnownVisit, isUnknown: boolean) => {
    askLater(visit);
    if (!visit.isCalled || now.call?.room) return;
    if (!isUnknown && (visit.isLeft || visit.tries < MOST_TRIES)) return comeBack();
    visit.hasFailed = true;
    stayAway();
  };

  const learn = (visit: KnownVisit, { state, room }: VisitAnswer) => {
    if (OVER.includes(state ?? '')) return end(visit);
    const isCalled = mayHaveRoom(state, visit.isCalled);
    if (isCalled !== visit.isCalled && visit.doubts) return askLater(visit);
    if (isCalled === (state === CALLING)) visit.doubts = 0;
    if (!isCalled && isIn(visit)) {
      hold(visit);
      askLater(visit);
    } else if (!isCalled) {
      Object.assign(visit, { isCalled, isLeft: false, tries: 0 });
    } else {
      visit.isCalled = true;
      if (!room) return miss(visit, false);
      // Another doctor's call is not broken off.
      if (now.call && !isIn(visit)) return;
      if (now.call) now.call = { id: visit.id, room };
      else if (!visit.isLeft) enter(visit, room);
      Object.assign(visit, { hasFailed: false, tries: 0 });
    }
    comeBack();
  };

  const open = (place: VisitPlace, request: VisitRequest) => {
    const visits = [newVisit(place.currentVisit.id)];
    Object.assign(now, NO_VISIT, { questions: now.questions, place, wish: wishOf(request), visits });
    // The doctor of an earlier visit is left with it.
    if (before.place) todo.push({ to: 'closeScreens' });
    todo.push({ to: 'keep' }, { to: 'record', place });
    show(now.waitsIn);
    todo.push({ to: before.place ? 'transfer' : 'connect', place });
  };

  const resume = ({ place, wish, sending, visits }: VisitState) => {
    // Another one may have been opened meanwhile.
    if (!place || (now.place && now.place !== place)) return;
    // Nobody is led before the camera by the start of the app: the way into the call is there.
    const known = visits.map(({ id }) => ({ ...newVisit(id), isLeft: true }));
    const { questions } = now;
    Object.assign(now, NO_VISIT, { questions, place, wish, sending, visits: known, presence: 'away' });
    now.waitsIn = 'QarTeleSeachClinic';
    show(now.waitsIn);
    now.visits.forEach(ask);
  };

  const request = (wanted: VisitRequest) => {
    const { givesUpPlace } = wanted;
    const isSame = now.wish === wishOf(wanted);
    now.wanted = undefined;
    // The doctor alone ends a call: who asks for another one finds this one again.
    if (now.call || (now.place && isSame && !givesUpPlace)) goBack();
    else if (now.place && !givesUpPlace) now.wanted = wanted;
    else todo.push({ to: 'request', request: wanted });
  };

  const inCall = find(now.call?.id);
  const asked =
    'id' in news ? now.visits.find(({ id, question }) => id === news.id && question === news.question) : undefined;

  switch (news.what) {
    case 'requested':
      request(news.request);
      break;
    case 'kept':
      now.wanted = undefined;
      break;
    case 'opened':
      // A doctor of the earlier visit who has called meanwhile comes first.
      if (!now.call) open(news.place, news.request);
      break;
    case 'found':
      resume(news.visit);
      break;
    case 'told':
      hear(news.topic, news.text);
      break;
    case 'answered':
      if (asked && news.answer) learn(asked, news.answer);
      else if (asked) miss(asked, true);
      break;
    case 'due':
      if (!asked) break;
      asked.tries += 1;
      asked.doubts = Math.max(asked.doubts - 1, 0);
      ask(asked);
      break;
    case 'connected':
      if (!now.place || now.presence === 'away') break;
      now.presence = 'here';
      todo.push({ to: 'record', place: now.place });
      now.visits.forEach(catchUp);
      break;
    case 'disconnected':
      if (now.place && now.presence !== 'away') now.presence = 'lost';
      missWords();
      break;
    case 'returned':
      now.visits.forEach(catchUp);
      break;
    case 'entering':
      goBack();
      break;
    case 'switched':
      now.sending = { ...now.sending, ...news.sending };
      todo.push({ to: 'keep' });
      break;
    case 'left':
      // Of two doctors who call at once, the other one is entered by hand, too.
      if (inCall) for (const visit of now.visits) visit.isLeft = visit.isCalled;
      now.call = undefined;
      break;
    case 'givenUp':
      // The doctor who has called in this moment comes first.
      if (!now.place || now.call) break;
      goAway();
      todo.push({ to: 'keep' }, { to: 'closeScreens' });
      break;
    case 'interrupted':
      if (!inCall) break;
      if (!news.hasFailed) {
        inCall.isLeft = true;
        waitOn();
        break;
      }
      inCall.hasFailed = true;
      now.call = { id: inCall.id };
      askLater(inCall);
      break;
    case 'signedOut':
      Object.assign(now, NO_VISIT);
      todo.push({ to: 'disconnect', forgets: true }, { to: 'keep' });
  }
  return { now, todo };
};
