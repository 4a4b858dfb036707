/** Builds the app for a connected phone or an emulator and starts it there, against the sandbox on this machine. */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { startSandbox } from '../sandbox';

const PORT = 4100;
const platform = process.argv[2] === 'ios' ? 'ios' : 'android';

/** Whatever the folders "android" and "ios" are made from. */
const SOURCES = [
  'app.config.ts',
  'react-native.config.js',
  'package-lock.json',
  'google-services.json',
  'GoogleService-Info.plist',
];

/** Expo makes the phone's project once and keeps it: another variant would be built as the earlier one. */
const dropOutdatedProject = () => {
  const record = join('.cache', `made-${platform}`);
  const hash = createHash('sha256').update(process.env.VITARO_VARIANT ?? '');
  for (const file of SOURCES) hash.update(existsSync(file) ? readFileSync(file) : 'none');
  const wanted = hash.digest('hex');
  if (existsSync(record) && readFileSync(record, 'utf8') === wanted) return;
  rmSync(platform, { recursive: true, force: true });
  mkdirSync('.cache', { recursive: true });
  writeFileSync(record, wanted);
};

/** An Android phone reaches this machine through the cable, once it is there: Expo may yet have to start an emulator. */
const connectAndroid = () => {
  const installed = join(process.env.ANDROID_HOME ?? '', 'platform-tools', 'adb');
  const adb = spawn(existsSync(installed) ? installed : 'adb', [
    'wait-for-device',
    'reverse',
    `tcp:${PORT}`,
    `tcp:${PORT}`,
  ]);
  adb.on('error', ({ message }) => console.error(`The phone cannot reach the sandbox: ${message}`));
};

const main = async () => {
  dropOutdatedProject();
  const sandbox = await startSandbox({ port: PORT });
  // An iOS simulator shares this machine's network.
  if (platform === 'android') connectAndroid();
  console.log(sandbox.howToSignIn);
  const expo = spawn('node_modules/.bin/expo', [`run:${platform}`], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_PUBLIC_SANDBOX: `http://localhost:${PORT}` },
  });
  expo.on('exit', (code) => process.exit(code ?? 1));
};

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
