/**
 * Opens a phone's production bundle in plain Node, with stand-ins for all that the phone itself brings: the app must
 * register, a PIN must lead to the home screen, and every route must open without an exception.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import vm from 'node:vm';

const code = readFileSync(process.argv[2], 'utf8');
const { exit } = process;
const network = fork('scripts/phoneNetwork.ts', { execArgv: ['--import', 'tsx'] });
const [{ entries, secrets }] = await once(network, 'message');
const { log } = console;
const { setTimeout: later, setImmediate: next, queueMicrotask: soon } = globalThis;

let opening = 'the start';
let failed = 0;
const fail = (error) => {
  // Libraries also tell of small things in this way.
  if (error?.name !== 'console.error') {
    failed++;
    log(`${opening}: ${error?.stack?.split('\n').slice(0, 4).join('\n') ?? error}`);
  }
  return true;
};
process.on('uncaughtException', fail);
process.on('unhandledRejection', fail);

/** Whatever is not named answers, and says nothing. */
const phone = (known = {}, answer = () => Promise.resolve()) =>
  new Proxy(known, {
    get: (target, name) => {
      if (!(name in target) && typeof name === 'string' && name !== 'then' && name !== 'toJSON') {
        target[name] = function () {
          return answer();
        };
      }
      return target[name];
    },
  });

const frame = { x: 0, y: 0, width: 360, height: 780 };
const insets = { top: 24, left: 0, right: 0, bottom: 24 };
const window = { width: 360, height: 780, scale: 3, fontScale: 1 };
const CONSTANTS = {
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 0, patch: 0 }, osVersion: '26.1', Version: 36 },
  DeviceInfo: { Dimensions: { window, screen: window, windowPhysicalPixels: window, screenPhysicalPixels: window } },
  SourceCode: { scriptURL: 'file:///main.jsbundle' },
  NativeRNFBTurboApp: { NATIVE_FIREBASE_APPS: [] },
};

/** A release has none of these; Expo's modules are reached in another way. */
const ABSENT = /^(EX|Expo|LogBox|RedBox|Dev[A-Z]|NativePerformance|Native.*Observer)/;

let asked = 0;
let unanswered = 0;
/** Android numbers a request itself; an iPhone takes one object and says the number. */
const sendRequest = (method, ...rest) => {
  const isAndroid = typeof method === 'string';
  const [url, id, headers, { string }] = isAndroid ? rest : [method.url, ++asked, method.headers, method.data];
  if (!isAndroid) rest[0](id);
  unanswered++;
  network.send({ id, method: isAndroid ? method : method.method, url, headers, body: string });
};

const modules = {};
const moduleOf = (name) => {
  if (typeof name !== 'string' || ABSENT.test(name)) return null;
  modules[name] ??= phone({
    getConstants: () => CONSTANTS[name] ?? {},
    queueMicrotask: soon,
    sendRequest,
    multiGet: (keys, done) =>
      done(
        null,
        keys.map((key) => [key, entries[key] ?? null]),
      ),
    multiSet: (changes, done) => done(null, Object.assign(entries, Object.fromEntries(changes))),
  });
  return modules[name];
};

class Emitter {
  addListener = () => ({ remove() {} });
  removeListener() {}
}
class SharedObject extends Emitter {
  release() {}
}

/** Where a node keeps what React knows it by. Whoever copies nodes must not find it. */
const FIBER = Symbol('fiber');

let drawn = [];
let tell;
const measured = new Set();

/** A phone tells how large everything became. */
const measure = (nodes) => {
  for (const { name, [FIBER]: fiber, children } of nodes) {
    measure(children);
    if (name === 'RCTRawText' || measured.has(fiber)) continue;
    measured.add(fiber);
    if (name === 'RNCSafeAreaProvider') tell(fiber, 'topInsetsChange', { insets, frame });
    tell(fiber, 'topLayout', { layout: frame });
  }
};

const renderer = phone({
  createNode: (tag, name, root, props, fiber) => ({ name, [FIBER]: fiber, text: props?.text, children: [] }),
  cloneNode: (node) => ({ ...node }),
  cloneNodeWithNewProps: (node, { text = node.text }) => ({ ...node, text }),
  cloneNodeWithNewChildren: (node, children = []) => ({ ...node, children }),
  // Without children, the properties come in their place.
  cloneNodeWithNewChildrenAndProps: (node, given, props) => ({ ...node, children: props ? given : [] }),
  createChildSet: () => [],
  appendChild(parent, child) {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set, child) => set.push(child),
  completeRoot(root, set) {
    drawn = set;
    later(measure, 0, set);
  },
  registerEventHandler: (handler) => (tell = handler),
  unstable_getCurrentEventPriority: () => 16,
  unstable_DefaultEventPriority: 16,
});

const scheduler = phone({
  unstable_scheduleCallback(priority, callback) {
    const task = { callback };
    next(() => {
      for (let work = task.callback; typeof work === 'function';) work = work(false);
    });
    return task;
  },
  unstable_cancelCallback: (task) => (task.callback = null),
  unstable_shouldYield: () => false,
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_NormalPriority: 3,
});

/** The entries differ in their service alone. */
const ExpoSecureStore = {
  getValueWithKeyAsync: async (key, { keychainService }) => secrets[keychainService] ?? null,
  setValueWithKeyAsync: async (value, key, { keychainService }) => void (secrets[keychainService] = value),
  deleteValueWithKeyAsync: async (key, { keychainService }) => void delete secrets[keychainService],
};

const expoModules = new Proxy(
  { ExpoSecureStore },
  {
    get: (target, name) => {
      if (typeof name !== 'string' || /Updates|Dev|ExpoGo|Proxy|Observe/.test(name)) return undefined;
      return (target[name] ??= phone(Object.assign(new Emitter(), { applicationId: 'com.vitaro.app' })));
    },
  },
);

// A phone has the language and these, and nothing else of what Node has.
const LANGUAGE = vm.runInNewContext('Object.getOwnPropertyNames(globalThis)');
const ALSO = /^((set|clear)(Timeout|Interval|Immediate)|queueMicrotask|performance|TextEncoder|atob|btoa)$/;
for (const name of Object.getOwnPropertyNames(globalThis)) {
  if (!LANGUAGE.includes(name) && !ALSO.test(name)) delete globalThis[name];
}

/** What Node's language has and the phones' engine (hermes-compiler 250829098) lacks. Its compiler lets all of it pass. */
const UNKNOWN = {
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  Intl: ['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
  'Intl.NumberFormat.prototype': ['formatToParts'],
  Map: ['groupBy'],
  Object: ['groupBy'],
  globalThis: ['AggregateError', 'Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'],
};
for (const [path, names] of Object.entries(UNKNOWN)) {
  const holder = path.split('.').reduce((whole, name) => whole[name], globalThis);
  for (const name of names) delete holder[name];
}

const callable = {};
Object.assign(globalThis, {
  global: globalThis,
  requestAnimationFrame: (draw) => later(() => draw(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  nativePerformanceNow: () => performance.now(),
  nativeLoggingHook: () => undefined,
  HermesInternal: phone({ hasPromise: () => true, getRuntimeProperties: () => ({}) }),
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, make) => (callable[name] = make),
  RN$handleException: fail,
  __turboModuleProxy: moduleOf,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => moduleOf(name) }),
  nativeFabricUIManager: renderer,
  nativeRuntimeScheduler: scheduler,
  __workletsModuleProxy: phone({}, () => ({})),
  __reanimatedModuleProxy: phone({}, () => ({})),
  expo: {
    modules: expoModules,
    EventEmitter: Emitter,
    NativeModule: Emitter,
    SharedObject,
    SharedRef: SharedObject,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
});

const pause = (ms) => new Promise((resolve) => later(resolve, ms));
const texts = (nodes) => nodes.flatMap(({ text, children }) => [...(text ? [text] : []), ...texts(children)]);

/** Every screen is given its navigation; the outermost knows all routes. */
const navigationOf = ([node]) => {
  for (let part = node[FIBER]; part; part = part.return) {
    let found = part.memoizedProps?.navigation;
    if (!found?.reset) continue;
    while (found.getParent()) found = found.getParent();
    return found;
  }
  return navigationOf(node.children);
};

/** What a finger does: the nearest view around the text that takes presses has its way. */
const press = (text, nodes = drawn) =>
  nodes.some((node) => {
    if (node.text !== text) return press(text, node.children);
    let part = node[FIBER];
    while (part && !part.memoizedProps?.onPress) part = part.return;
    part?.memoizedProps.onPress({});
    return true;
  });

const until = async (text) => {
  for (let tries = 0; tries < 150; tries++) {
    if (texts(drawn).some((shown) => shown.includes(text))) return;
    await pause(100);
  }
  fail(new Error(`"${text}" does not show.`));
  exit(1);
};

network.on('message', ({ name, values }) => {
  if (name === 'didCompleteNetworkResponse') unanswered--;
  callable.RCTDeviceEventEmitter().emit(name, values);
});
vm.runInThisContext(code, 'bundle.js');
callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
await until('PIN');
for (const digit of '123456') {
  press(digit);
  await pause(100);
}
await until('สวัสดี');

const navigation = navigationOf(drawn);
const { routeNames } = navigation.getState();
/** These forget who is signed in. */
const isWayIn = (route) => /Login|Starter/.test(route);
for (const name of [...routeNames].sort((one, other) => isWayIn(one) - isWayIn(other))) {
  opening = name;
  try {
    navigation.reset({ index: 0, routes: [{ name }] });
  } catch (error) {
    fail(error);
  }
  do await pause(100);
  while (unanswered);
  const broken = texts(drawn).find((text) => /Invalid Date|NaN|undefined|\[object/.test(text));
  if (broken) fail(new Error(`It shows "${broken}".`));
}
log(`${routeNames.length} routes opened, ${failed} exceptions`);
exit(failed ? 1 : 0);
