/**
 * Every command of the project starts here, with nothing but Node: it installs what is missing, then works.
 */
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const ROOT = join(dirname(fileURLToPath(import.meta.url)), '..');
const CACHE = join(ROOT, '.cache');
const WEB_BUILD = 'dist/web';
const PLATFORMS = ['web', 'ios', 'android'];
/** A build that talks to the sandbox that serves it, and to nothing else. */
const SANDBOX_BUILD = { EXPO_PUBLIC_SANDBOX: '/' };

const SIGNALS = ['SIGINT', 'SIGTERM', 'SIGHUP'];

process.chdir(ROOT);
mkdirSync(CACHE, { recursive: true });

const bin = (name) => join(ROOT, 'node_modules/.bin', name);

const run = (command, args, env = {}) =>
  new Promise((resolve) => {
    const child = spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
    // Whoever ends this command from outside ends what it has started, the sandbox and the bundler too.
    const end = () => child.kill();
    for (const signal of SIGNALS) process.on(signal, end);
    // npm's shell dies of a signal without handing it on.
    const parent = process.ppid;
    const watch = setInterval(() => process.ppid !== parent && end(), 1000);
    child.on('close', (code) => {
      clearInterval(watch);
      for (const signal of SIGNALS) process.off(signal, end);
      resolve(code === 0);
    });
    child.on('error', (error) => {
      console.error(error.message);
      resolve(false);
    });
  });

const install = () => {
  const stamp = join(ROOT, 'node_modules/.vitaro-installed');
  const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing what the app is made of; this happens once.');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The installation failed. Is the package registry reachable?');
    process.exit(1);
  }
  writeFileSync(stamp, wanted);
};

/** What each step counted. A step that counts nothing itself is one check. */
const results = [];
const record = (name, ok, passed = ok ? 1 : 0, failed = ok ? 0 : 1) => {
  results.push({ name, passed, failed: ok ? failed : Math.max(failed, 1) });
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name}`);
  return ok;
};

const lint = async () =>
  record('lint', await run(bin('eslint'), ['.', '--cache', '--cache-location', '.cache/eslint/']));

const format = async () =>
  record('format', await run(bin('prettier'), ['--check', '.', '--cache', '--log-level', 'warn']));

const types = async (platform) => {
  const project = platform === 'web' ? 'tsconfig.json' : `tsconfig.${platform}.json`;
  const args = ['--noEmit', '-p', project, '--incremental', '--tsBuildInfoFile', `.cache/types-${platform}.json`];
  return record(`types for ${platform}`, await run(bin('tsc'), args));
};

/** Read as for a phone: beside a file for browsers stands the one that is meant otherwise. */
const unused = async () =>
  record('nothing unused', await run(bin('knip'), ['--no-progress', '--tsConfig', 'tsconfig.android.json']));

const check = async () => (await Promise.all([lint(), format(), unused(), ...PLATFORMS.map(types)])).every(Boolean);

const report = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined);

const unit = async (args = []) => {
  const file = join(CACHE, 'unit.json');
  rmSync(file, { force: true });
  const ok = await run(bin('jest'), ['--json', `--outputFile=${file}`, ...args]);
  const counted = report(file);
  return record('unit tests', ok, counted?.numPassedTests, counted?.numFailedTests);
};

/** Runs in the page: fetches what the later screens share once the first one is drawn, or when one of them opens. */
const shareCode = (address) => {
  let coming;
  globalThis.sharedCode = () =>
    (coming ??= new Promise((resolve, reject) => {
      const fail = () => {
        coming = undefined;
        script.remove();
        reject(new Error('The shared code did not come'));
      };
      const script = Object.assign(document.createElement('script'), { src: address, onload: resolve, onerror: fail });
      document.body.append(script);
    }));
  new PerformanceObserver((_, drawn) => {
    drawn.disconnect();
    setTimeout(() => globalThis.sharedCode().catch(() => undefined));
  }).observe({ type: 'paint', buffered: true });
};

/** The faces and pictures of the first screen. */
const FIRST_FILES = /(Sarabun_(400Regular|500Medium|600SemiBold)|BgSplashScreen|VitaroLogo)\.[0-9a-f]+\.(ttf|png)$/;

const preload = (file) =>
  `<link rel="preload" href="/${file}" ${file.endsWith('.ttf') ? 'as="font" crossorigin' : 'as="image"'}>`;

/** The page itself asks for what the first screen needs, and for what later ones share not before that stands. */
const startFirst = (folder) => {
  const page = join(folder, 'index.html');
  let html = readFileSync(page, 'utf8');
  const [tag, address] = /<script src="([^"]*__common[^"]*)" defer><\/script>/.exec(html) ?? [];
  if (tag) html = html.replace(tag, '').replace('</head>', `<script>(${shareCode})("${address}")</script></head>`);
  const files = readdirSync(folder, { recursive: true }).map((file) => file.replaceAll('\\', '/'));
  const links = files.filter((file) => FIRST_FILES.test(file)).map(preload);
  writeFileSync(page, html.replace('</head>', `${links.join('')}</head>`));
};

const exportFor = async (platform, folder, env, ...flags) => {
  rmSync(folder, { recursive: true, force: true });
  const args = ['export', '--platform', platform, '--output-dir', folder, '--no-bytecode', ...flags];
  // The stores' builds shorten no code either: the engine gets along without.
  if (platform !== 'web') args.push('--no-minify');
  const ok = await run(bin('expo'), args, { CI: '1', EXPO_NO_TELEMETRY: '1', ...env });
  if (ok && platform === 'web') startFirst(folder);
  return ok;
};

const web = async () => record('web build', await exportFor('web', WEB_BUILD, SANDBOX_BUILD));

/** Playwright would look for a journey's name in the path of the whole checkout, too. */
const inJourneys = (arg, at, args) =>
  /^\w[\w-]*$/.test(arg) && !args[at - 1]?.startsWith('-') ? `[\\\\/]journeys[\\\\/].*${arg}` : arg;

const journeys = async (args = []) => {
  const file = join(CACHE, 'journeys.json');
  rmSync(file, { force: true });
  const ok = await run(bin('playwright'), ['test', ...args.map(inJourneys)], { PLAYWRIGHT_JSON_OUTPUT_NAME: file });
  const counted = report(file)?.stats;
  return record('journeys', ok, counted && counted.expected + counted.flaky, counted?.unexpected);
};

/** Long names in the code: they tell who draws what differs, and where an exception comes from. */
const onNamedBuild = async (file, args) =>
  (process.env.VITARO_KEEP_BUILD ||
    args.includes('--app') ||
    (await exportFor('web', 'dist/named', SANDBOX_BUILD, '--no-minify'))) &&
  run(bin('tsx'), [file, ...args]);

/** Whether the build holds the way to the sandbox, which only a build made for it may. */
const knowsSandbox = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.js'))
    .some((file) => readFileSync(join(folder, file), 'utf8').includes('globalThis.location.origin'));

const HERMES = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform];

/** A phone gets the code translated, which fails for what its engine does not know; then every screen must open. */
const tryOnPhone = async (platform, folder) => {
  const [code] = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.js'));
  const translate = ['-emit-binary', '-w', '-out', join(folder, 'main.hbc'), join(folder, code)];
  record(`${platform} code`, await run(join('node_modules/hermes-compiler/hermesc', HERMES, 'hermesc'), translate));
  record(`${platform} screens`, await run(process.execPath, ['scripts/openBundle.mjs', join(folder, code)]));
};

/** One after the other: each of them alone already uses every core. */
const bundle = async () => {
  for (const platform of PLATFORMS) {
    const folder = `dist/${platform}-release`;
    const ok = record(`${platform} bundle`, await exportFor(platform, folder));
    if (ok && platform !== 'web') await tryOnPhone(platform, folder);
  }
  record('the release talks to the real addresses', !knowsSandbox('dist/web-release'));
};

const summary = () => {
  const total = (key) => results.reduce((sum, result) => sum + result[key], 0);
  for (const { name, failed } of results) if (failed) console.log(`failed: ${name}`);
  console.log(`${total('passed')} passed, ${total('failed')} failed`);
  return total('failed') === 0;
};

const everything = async () => {
  await check();
  await unit();
  if (await web()) await journeys();
};

const TASKS = {
  start: () => run(bin('tsx'), ['scripts/start.ts', ...process.argv.slice(3)]),
  phone: (...args) => run(bin('tsx'), ['scripts/phone.ts', ...args]),
  test: everything,
  check,
  unit: (...args) => unit(args),
  web,
  journeys: async (...args) =>
    (process.env.VITARO_KEEP_BUILD || process.env.VITARO_APP || (await web())) && journeys(args),
  'phone-layout': (...args) => onNamedBuild('journeys/phoneLayout/run.ts', args),
  walk: (...args) => onNamedBuild('journeys/walk/run.ts', args),
  bundle,
  bench: (...args) => run(bin('tsx'), ['scripts/bench.ts', ...args]),
};

const [name, ...args] = process.argv.slice(2);
const task = TASKS[name];
if (!task) {
  console.error(`There is no task "${name}". There are: ${Object.keys(TASKS).join(', ')}`);
  process.exit(2);
}
install();
const done = await task(...args);
process.exit((results.length ? summary() : done) ? 0 : 1);
