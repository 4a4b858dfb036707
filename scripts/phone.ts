/** Builds the app for a connected phone or an emulator and starts it there, against the sandbox on this machine. */
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { startSandbox } from '../sandbox';

const PORT = 4100;
const [, , wanted, ...options] = process.argv;
const platform = wanted === 'ios' ? 'ios' : 'android';

/** A simulator shares this machine's network, and an Android phone has its cable; an iPhone comes over the Wi-Fi. */
const isOverWifi = platform === 'ios' && options.includes('--device');

/** Whatever the folders "android" and "ios" are made from. */
const SOURCES = [
  'app.config.ts',
  'react-native.config.js',
  'firebase.json',
  'package.json',
  'package-lock.json',
  'google-services.json',
  'GoogleService-Info.plist',
];

const expo = (args: string[], env: Record<string, string> = {}): Promise<number> =>
  new Promise((resolve) => {
    const child = spawn('node_modules/.bin/expo', args, { stdio: 'inherit', env: { ...process.env, ...env } });
    child.on('exit', (code) => resolve(code ?? 1));
  });

/** Expo makes the phone's project once and keeps it: another variant would be built as the earlier one. */
const makeProject = async (): Promise<void> => {
  const record = join('.cache', `made-${platform}`);
  const hash = createHash('sha256').update(process.env.VITARO_VARIANT ?? '');
  for (const file of SOURCES) hash.update(existsSync(file) ? readFileSync(file) : 'none');
  const current = hash.digest('hex');
  if (existsSync(platform) && existsSync(record) && readFileSync(record, 'utf8') === current) return;
  rmSync(platform, { recursive: true, force: true });
  rmSync(record, { force: true });
  const code = await expo(['prebuild', '--platform', platform]);
  if (code) process.exit(code);
  mkdirSync('.cache', { recursive: true });
  writeFileSync(record, current);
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

const wifiAddress = (): string => {
  const own = Object.values(networkInterfaces()).flatMap((addresses = []) => addresses);
  const found = own.find(({ family, internal }) => family === 'IPv4' && !internal);
  if (!found) throw new Error('This machine is in no network: an iPhone cannot reach it.');
  return found.address;
};

const main = async () => {
  await makeProject();
  const host = isOverWifi ? wifiAddress() : 'localhost';
  const sandbox = await startSandbox({ port: PORT, host: isOverWifi ? host : undefined });
  if (platform === 'android') connectAndroid();
  console.log(sandbox.howToSignIn);
  process.exit(await expo([`run:${platform}`, ...options], { EXPO_PUBLIC_SANDBOX: `http://${host}:${PORT}` }));
};

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
