/**
 * The browser that runs the journeys: the machine's own Chromium or Chrome, else one that comes with the
 * packages and runs on a bare Linux. It is unpacked once into .cache.
 */
import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { delimiter, dirname, join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';

const ROOT = join(__dirname, '..');
const UNPACKED = join(ROOT, '.cache/browser');

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'chrome.exe'];
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const canRun = (file: string): boolean => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const installed = (): string | undefined =>
  [
    ...(process.env.PATH ?? '').split(delimiter).flatMap((folder: string) => NAMES.map((name) => join(folder, name))),
    ...USUAL_PLACES,
  ].find(canRun);

/** A bare machine has no Thai letters either: the app's own type face serves as the system's. */
const fontSettings = (): string => `<?xml version="1.0"?>
<!DOCTYPE fontconfig SYSTEM "fonts.dtd">
<fontconfig>
  <dir>/usr/share/fonts</dir>
  <dir>${join(ROOT, 'node_modules/@expo-google-fonts/sarabun')}</dir>
  <cachedir>${join(UNPACKED, 'font-cache')}</cachedir>
</fontconfig>
`;

const unpack = (): void => {
  const archives = join(dirname(require.resolve('@sparticuz/chromium')), '../../bin');
  const read = (name: string) => brotliDecompressSync(readFileSync(join(archives, name)));
  // Complete or not there at all, also when two runs start together.
  const folder = `${UNPACKED}-${process.pid}`;
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, 'chromium'), read('chromium.br'), { mode: 0o755 });
  for (const name of ['al2023.tar.br', 'swiftshader.tar.br']) {
    execFileSync('tar', ['-x', '-C', folder], { input: read(name) });
  }
  writeFileSync(join(folder, 'fonts.conf'), fontSettings());
  try {
    renameSync(folder, UNPACKED);
  } catch (error) {
    rmSync(folder, { recursive: true, force: true });
    if (!existsSync(join(UNPACKED, 'chromium'))) throw error;
  }
};

export interface BrowserLaunch {
  executablePath: string;
  args: string[];
  env?: Record<string, string>;
}

export const browser = (): BrowserLaunch => {
  const args = ['--no-sandbox', '--disable-dev-shm-usage', '--font-render-hinting=none'];
  const own = process.env.CHROMIUM_PATH ?? installed();
  if (own) return { executablePath: own, args };
  if (process.platform !== 'linux' || process.arch !== 'x64') {
    throw new Error('No browser found. Install Chrome or Chromium, or name one in CHROMIUM_PATH.');
  }
  if (!existsSync(join(UNPACKED, 'chromium'))) unpack();
  const libraries = [join(UNPACKED, 'lib'), process.env.LD_LIBRARY_PATH].filter(Boolean).join(':');
  return {
    executablePath: join(UNPACKED, 'chromium'),
    args,
    env: {
      ...(process.env as Record<string, string>),
      LD_LIBRARY_PATH: libraries,
      FONTCONFIG_FILE: join(UNPACKED, 'fonts.conf'),
    },
  };
};
