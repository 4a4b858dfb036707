import { NO_VISIT, type VisitState } from '@/store/visit';
import { randomFrom } from '@/testing/random';
import { followVisit, mayHaveRoom, type VisitAnswer, type VisitNews } from './followVisit';

/** A clinic, a phone and the network between them. The state of a visit is the clinic's word for it. */
interface World {
  state: VisitState;
  /** What the clinic holds under the patient's name, also what the app has never heard of. */
  clinic: Record<string, string>;
  /** What the platform answers: it hears of the clinic's last steps a moment later. */
  record: Record<string, string>;
  /** Whether a room stands open as soon as the doctor calls. */
  hasRooms: boolean;
  /** The patient's place at the clinic for each of them; the last one is kept while a request is without an answer. */
  places: Record<string, string>;
  kept?: string;
  hasNetwork: boolean;
  answers: boolean;
  client?: 'connecting' | 'connected';
  isCallOpen: boolean;
  screen?: string;
  pending: { id: string; question: number; answer?: VisitAnswer }[];
  timers: { id: string; question: number }[];
  /** The visits whose calls the person knows of, and is not in: only a new call or a press leads there. */
  left: string[];
  /** What outlives the app. */
  stored?: VisitState;
}

const CALLING = 'PATIENT_CALLING';
const OVER = 'PATIENT_FINISHED';

const placeOf = ({ state }: World) => state.place?.currentSession.mqtt?.client_id;
const roomOf = ({ state }: World) => state.call?.room?.room_id;

const tell = (world: World, news: VisitNews): void => {
  const { now, todo } = followVisit(world.state, news);
  world.state = now;
  for (const task of todo) {
    if (task.to === 'connect' || task.to === 'transfer') world.client = 'connecting';
    if (task.to === 'disconnect') world.client = undefined;
    if (task.to === 'show') world.screen = task.screen;
    if (task.to === 'show' && task.screen === 'ConfereceCall') world.isCallOpen = true;
    if (task.to === 'closeScreens') world.screen = undefined;
    if (task.to === 'askLater') world.timers.push(task);
    if (task.to === 'keep') world.stored = now.place && now;
    if (task.to === 'ask') {
      const { id, question, isInCall } = task;
      const state = world.record[id];
      const isOpen = world.hasRooms && state === CALLING && mayHaveRoom(state, isInCall);
      const room = isOpen ? { orvo_uri: 'm', room_id: id } : undefined;
      world.pending.push({ id, question, answer: world.answers && world.hasNetwork ? { state, room } : undefined });
    }
  }
  // The screen of the call goes with the call, and says so.
  if (world.isCallOpen && !now.call) {
    world.isCallOpen = false;
    tell(world, { what: 'left' });
  }
};

/** The call that the person has left is over, or there is another one. */
const isNews = (world: World, id?: string) => {
  world.left = world.left.filter((one) => one !== id);
};

const say = (world: World, id: string | undefined, state: string) => {
  if (!id || !world.clinic[id] || world.clinic[id] === OVER) return;
  world.clinic[id] = state;
  if (world.client !== 'connected' || world.places[id] !== placeOf(world)) {
    // Nobody can tell this call from the one before it.
    if (world.state.visits.some((visit) => visit.id === id && visit.isLeft)) world.left.push(id);
    return;
  }
  isNews(world, id);
  tell(world, { what: 'told', topic: `clinics/3/patients/c1/visits/${id}`, text: state });
};

const answer = (world: World) => {
  const next = world.pending.shift();
  if (!next) return;
  const answered = world.hasNetwork ? next.answer : undefined;
  const asked = world.state.visits.some(({ question }) => question === next.question);
  tell(world, { what: 'answered', ...next, answer: answered });
  const isOver = world.state.visits.some(({ id, isCalled }) => id === next.id && !isCalled);
  if (asked && answered && isOver) isNews(world, next.id);
};

const request = (world: World, isAnswered: boolean) => {
  const id = String(Object.keys(world.clinic).length + 1);
  const client_id = world.kept ?? `c${id}`;
  // Whoever is in a call finds that one again.
  const request = { clinic_data: { id: 3 }, account_id: 1, givesUpPlace: true };
  const { todo } = followVisit(world.state, { what: 'requested', request });
  if (Number(id) > 3 || todo[0].to !== 'request') return;
  world.clinic[id] = world.record[id] = 'PATIENT_NEW';
  world.places[id] = client_id;
  world.kept = isAnswered ? undefined : client_id;
  const place = { currentSession: { mqtt: { client_id } }, currentVisit: { id } };
  if (isAnswered) tell(world, { what: 'opened', place, request });
};

const steps = {
  request: (world: World) => request(world, true),
  'request without an answer': (world: World) => request(world, false),
  'call 1': (world: World) => say(world, '1', CALLING),
  'call 2': (world: World) => say(world, '2', CALLING),
  'call 3': (world: World) => say(world, '3', CALLING),
  'hold 1': (world: World) => say(world, '1', 'PATIENT_HOLDING'),
  'hold 2': (world: World) => say(world, '2', 'PATIENT_HOLDING'),
  'finish 1': (world: World) => say(world, '1', OVER),
  'finish 2': (world: World) => say(world, '2', OVER),
  'finish 3': (world: World) => say(world, '3', OVER),
  connect: (world: World) => {
    if (world.client !== 'connecting' || !world.hasNetwork) return;
    world.client = 'connected';
    tell(world, { what: 'connected' });
  },
  'lose network': (world: World) => {
    world.hasNetwork = false;
    if (!world.client) return;
    world.client = 'connecting';
    tell(world, { what: 'disconnected' });
  },
  'find network': (world: World) => void (world.hasNetwork = true),
  'server fails': (world: World) => void (world.answers = false),
  'server works': (world: World) => void (world.answers = true),
  answer,
  'time passes': (world: World) => {
    world.record = { ...world.clinic };
    world.timers.splice(0).forEach((timer) => tell(world, { what: 'due', ...timer }));
  },
  'rooms open late': (world: World) => void (world.hasRooms = false),
  'rooms open': (world: World) => void (world.hasRooms = true),
  wake: (world: World) => tell(world, { what: 'returned' }),
  leave: (world: World) => {
    if (!world.isCallOpen || !world.state.call) return;
    // Of two doctors who call at once, the other one is entered by hand.
    world.left.push(...world.state.visits.filter(({ isCalled }) => isCalled).map(({ id }) => id));
    world.isCallOpen = false;
    world.screen = 'QarTeleSeachClinic';
    tell(world, { what: 'left' });
  },
  enter: (world: World) => {
    tell(world, { what: 'entering' });
    isNews(world, world.state.call?.id);
  },
  'give up': (world: World) => tell(world, { what: 'givenUp' }),
  'meeting breaks': (world: World) => void (roomOf(world) && tell(world, { what: 'interrupted', hasFailed: true })),
  'meeting ends': (world: World) => {
    const room = roomOf(world);
    if (!room) return;
    world.left.push(room);
    tell(world, { what: 'interrupted', hasFailed: false });
  },
  'app ends': (world: World) => {
    const { stored } = world;
    // Whoever has called by then is found by the way back: nobody is led before the camera by a start.
    world.left = Object.keys(world.clinic).filter((id) => world.clinic[id] === CALLING);
    Object.assign(world, { state: NO_VISIT, client: undefined, isCallOpen: false, screen: undefined });
    Object.assign(world, { pending: [], timers: [], record: { ...world.clinic } });
    if (stored) tell(world, { what: 'found', visit: stored });
  },
};
type Step = keyof typeof steps;

const begin = (): World => ({
  state: NO_VISIT,
  clinic: {},
  record: {},
  hasRooms: true,
  places: {},
  hasNetwork: true,
  answers: true,
  isCallOpen: false,
  pending: [],
  timers: [],
  left: [],
});

/** The network is there, the platform answers, and all that was on its way arrives. */
const settled = (world: World): World => {
  const later = structuredClone(world);
  Object.assign(later, { hasNetwork: true, answers: true, hasRooms: true });
  for (let rounds = 0; rounds < 8; rounds += 1) {
    steps.connect(later);
    while (later.pending.length) answer(later);
    steps['time passes'](later);
  }
  return later;
};

const isKnown = ({ state }: World, id: string) => state.visits.some((visit) => visit.id === id);
const called = (world: World) =>
  Object.keys(world.clinic).filter((id) => world.clinic[id] === CALLING && isKnown(world, id));

/** To the doctor, whose room the platform knows a moment after the call. */
const MEETING: Step[] = ['request', 'connect', 'answer', 'call 1', 'time passes', 'answer', 'answer'];
const MINUTE = Array<Step[]>(20).fill(['answer', 'time passes']).flat();

it.each<[string, Step[], { room?: string; screen?: string; client?: World['client'] }]>([
  [
    'nurse, hold, sleep, doctor',
    ['request', 'connect', 'call 1', 'answer', 'hold 1', 'lose network', 'call 1', 'wake'],
    { room: '1' },
  ],
  [
    'a call while the question fails',
    ['request', 'connect', 'server fails', 'call 1', 'answer', 'answer'],
    { room: '1' },
  ],
  [
    'the back arrow after a failure',
    ['request', 'connect', 'server fails', 'call 1', 'answer', 'answer', 'leave'],
    { room: undefined, screen: 'QarTeleSeachClinic', client: 'connected' },
  ],
  [
    'the back arrow while a call is still loading',
    ['request', 'connect', 'call 1', 'leave', 'answer', 'wake'],
    { room: undefined, screen: 'QarTeleSeachClinic' },
  ],
  ['a record that is older than the call', ['request', 'connect', 'time passes', 'call 1', 'answer'], { room: '1' }],
  [
    'a room that opens late',
    ['request', 'connect', 'rooms open late', 'call 1', 'answer', 'time passes', 'answer', 'time passes'],
    { room: '1', client: 'connected' },
  ],
  [
    'a meeting whose page fails twice',
    [...MEETING, 'meeting breaks', 'time passes', 'answer', 'meeting breaks'],
    { room: '1' },
  ],
  [
    'a meeting that ends by itself',
    [...MEETING, 'meeting ends'],
    { room: undefined, screen: 'QarTeleSeachClinic', client: 'connected' },
  ],
  [
    'the end of the app while nobody calls',
    ['request', 'connect', 'app ends'],
    { screen: 'QarTeleSeachClinic', client: 'connected' },
  ],
  ['… and a call after that', ['request', 'connect', 'app ends', 'answer', 'connect', 'call 1'], { room: '1' }],
  [
    'the end of the app during a call',
    ['request', 'connect', 'call 1', 'time passes', 'app ends'],
    { room: undefined, client: 'connected' },
  ],
  [
    'the end of the visit while the app was closed',
    ['request', 'connect', 'lose network', 'finish 1', 'app ends'],
    { screen: undefined, client: undefined },
  ],
  [
    'somebody who has left the doctor, whatever the phone does',
    ['request', 'connect', 'call 1', 'time passes', 'wake', 'answer', 'leave', 'wake', 'lose network', 'connect'],
    { room: undefined, screen: 'QarTeleSeachClinic', client: 'connected' },
  ],
  [
    'somebody who waits no longer, and a clinic that calls all the same',
    ['request', 'connect', 'give up', 'call 1', 'app ends'],
    { room: undefined, screen: undefined, client: undefined },
  ],
  [
    'a call in the moment of giving up',
    ['request', 'connect', 'call 1', 'give up'],
    { room: '1', client: 'connected' },
  ],
  ['… and is called again', ['request', 'connect', 'call 1', 'answer', 'answer', 'leave', 'call 1'], { room: '1' }],
  ['… or wants to return', ['request', 'connect', 'call 1', 'answer', 'answer', 'leave', 'enter'], { room: '1' }],
  [
    'the next call to somebody who has left a room that was closed since',
    [...MEETING, 'leave', 'rooms open late', 'wake', ...MINUTE, 'connect', 'call 1'],
    { room: '1', client: 'connected' },
  ],
  [
    'a new request in the middle of a call',
    ['request', 'connect', 'call 1', 'answer', 'answer', 'request'],
    { room: '1' },
  ],
  ['a new request while nobody has called', ['request', 'connect', 'request', 'connect', 'call 2'], { room: '2' }],
  [
    'a hold while the phone was offline',
    ['request', 'connect', 'call 1', 'answer', 'answer', 'lose network', 'hold 1'],
    { room: undefined, screen: 'QarTeleSeachClinic' },
  ],
  [
    'the first of two visits that a lost answer has made',
    ['request without an answer', 'request', 'connect', 'call 1'],
    { room: '1' },
  ],
  [
    '… and its end',
    ['request without an answer', 'request', 'connect', 'call 1', 'answer', 'finish 1'],
    { room: undefined, screen: 'QarTeleSeachClinic', client: 'connected' },
  ],
  [
    'an end while the phone was offline',
    ['request', 'connect', 'call 1', 'answer', 'answer', 'lose network', 'finish 1'],
    { room: undefined, screen: undefined, client: undefined },
  ],
])('%s', (_, course, expected) => {
  const world = begin();
  course.forEach((step) => steps[step](world));
  const later = settled(world);
  expect({ room: roomOf(later), screen: later.screen, client: later.client }).toMatchObject(expected);
});

/** What is wrong with the world after this step, if anything. */
const fault = (before: World, step: Step, world: World): string | undefined => {
  const room = roomOf(world);
  const isCalled = ({ clinic }: World) => clinic[room ?? ''] === CALLING;
  const entered = world.state.call?.id;
  const isAsked = step === 'enter' || step === `call ${entered}`;
  if (entered && entered !== before.state.call?.id && before.left.includes(entered) && !isAsked)
    return 'before the camera, unasked';
  if (before.client === 'connected' && isCalled(before) && !isCalled(world)) return 'on hold, and seen';
  if (room && room !== world.state.call?.id) return 'in the room of another visit';
  if (world.isCallOpen !== !!world.state.call) return 'a call without its screen';

  const former = roomOf(before);
  const [next] = before.pending;
  const isSure =
    step === 'answer' ? !!next?.answer && next.answer.state !== CALLING : / breaks|leave|call|ends/.test(step);
  if (former && world.clinic[former] === CALLING && room !== former && !isSure) return 'a running call has ended';

  const isLost = next && !(world.hasNetwork && next.answer);
  const asked = before.state.visits.find(({ question }) => question === next?.question);
  if (step === 'answer' && isLost && asked?.isCalled && !room && world.client) return 'online, and cannot come';

  if (!world.state.place && (world.client || world.screen || world.isCallOpen)) return 'something stays open';

  if (isCalled(world) && !world.client) return 'in the call, and offline for the clinic';
  if (step === 'give up') return world.stored && !world.state.place ? 'found again by a start' : undefined;
  if (!world.state.place && before.state.visits.some(({ id }) => world.clinic[id] !== OVER)) return 'an end too many';

  const later = settled(world);
  if (later.state.visits.some(({ id }) => world.clinic[id] === OVER)) return 'goes on after its end';
  const isInside = (one: World) => called(one).includes(roomOf(one) ?? '');
  if (called(later).some((id) => !later.left.includes(id)) && !isInside(later)) return 'called in vain';
  if (called(later).length && !isInside(later)) {
    steps.enter(later);
    if (!isInside(settled(later))) return 'no way back';
  }
  if (!called(later).length && roomOf(later)) return 'on hold, and seen';
  if (later.state.place && later.client !== 'connected') return 'waits offline';
  return undefined;
};

it('holds in a thousand courses that nobody has thought of', () => {
  const names = Object.keys(steps) as Step[];
  for (let seed = 1; seed <= 3000; seed += 1) {
    const random = randomFrom(seed);
    const world = begin();
    const course: Step[] = [];
    const go = (step: Step) => {
      const before = structuredClone(world);
      steps[step](world);
      course.push(step);
      const wrong = fault(before, step, world);
      if (wrong) throw new Error(`${wrong} (seed ${seed}): ${course.join(', ')}`);
    };
    if (random() < 0.5) go('request without an answer');
    go('request');
    while (course.length < 40 && world.state.place) {
      go(names[Math.floor(random() * names.length)]);
      // Most of the time things work.
      if (random() < 0.5) go('connect');
      if (random() < 0.5) go('answer');
      if (random() < 0.3) go('time passes');
    }
  }
});
