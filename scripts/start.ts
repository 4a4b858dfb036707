/** Runs the app and its sandbox for whoever works on it or wants to look. */
import { spawn } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { startSandbox, type Sandbox, type SandboxOptions } from '../sandbox';

const option = (name: string): string | undefined => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? undefined : process.argv[at + 1];
};

const port = Number(option('port') ?? process.env.PORT ?? 4100);
const bundlerPort = Number(option('bundler-port') ?? 8081);
const scenario = option('scenario');

const free = (wanted: number): Promise<boolean> =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(wanted, () => probe.close(() => resolve(true)));
  });

const quit = (message: string): never => {
  console.error(message);
  process.exit(1);
};

const SANDBOX = join(__dirname, '../sandbox');

const lastEdit = () =>
  Math.max(
    ...readdirSync(SANDBOX, { recursive: true }).map(
      (file) => statSync(join(SANDBOX, String(file)), { throwIfNoEntry: false })?.mtimeMs ?? 0,
    ),
  );

/** Starts the sandbox anew, in the same scenario, whenever somebody edits it. What does not run is told and left out. */
const followEdits = async (sandbox: Sandbox, options: SandboxOptions): Promise<never> => {
  for (let known = lastEdit(); ;) {
    await new Promise((resolve) => setTimeout(resolve, 500));
    const edited = lastEdit();
    if (edited === known) continue;
    known = edited;
    try {
      for (const file of Object.keys(require.cache)) if (file.startsWith(SANDBOX)) delete require.cache[file];
      const { startSandbox: startEdited } = module.require(SANDBOX) as typeof import('../sandbox');
      const scenario = sandbox.scenarioName();
      await sandbox.close();
      sandbox = await startEdited({ ...options, scenario });
      console.log('The sandbox was edited and started anew.');
    } catch (error) {
      console.error(error);
    }
  }
};

const main = async () => {
  if (!(await free(port))) quit(`Port ${port} is taken. Choose another: npm start -- --port 4200`);
  if (!(await free(bundlerPort))) {
    quit(`Port ${bundlerPort} is taken. Choose another: npm start -- --bundler-port 8090`);
  }

  const bundler = `http://localhost:${bundlerPort}`;
  const expo = spawn('node_modules/.bin/expo', ['start', '--port', String(bundlerPort)], {
    stdio: ['ignore', 'pipe', 'inherit'],
    // Not as on a build server ("CI"): there the bundler follows no edits.
    env: {
      ...process.env,
      CI: '',
      EXPO_NO_TELEMETRY: '1',
      EXPO_NO_DEPENDENCY_VALIDATION: '1',
      EXPO_PUBLIC_SANDBOX: '/',
    },
  });
  const output: string[] = [];
  expo.stdout.on('data', (chunk) => output.push(String(chunk)));
  expo.on('exit', (code) => quit(`${output.join('')}\nThe bundler stopped (${code}).`));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(expo.kill() ? 0 : 1));
  process.on('exit', () => expo.kill());

  console.log('Preparing the app; the first time takes a minute.');
  const page = async (): Promise<string> => {
    for (;;) {
      const reply = await fetch(bundler).catch(() => undefined);
      if (reply?.ok) return reply.text();
      await new Promise((resolve) => setTimeout(resolve, 300));
    }
  };
  // Asked for once now, the code is ready when the first person opens the page.
  const script = /<script src="([^"]+)"/.exec(await page())?.[1];
  if (script) {
    const reply = await fetch(new URL(script.replaceAll('&amp;', '&'), bundler));
    const code = await reply.text();
    if (!reply.ok) quit(code);
  }

  const options = { port, app: bundler, reload: true };
  const sandbox = await startSandbox({ ...options, scenario });
  console.log(`\nVitaro is ready. Open ${sandbox.url} in a phone-sized window.\n${sandbox.howToSignIn}`);
  await followEdits(sandbox, options);
};

main().catch((error: Error) => quit(error.message));
