/** Builds the app for a connected phone or an emulator and starts it there, against the sandbox on this machine. */
import { spawn, spawnSync } from 'node:child_process';
import { startSandbox } from '../sandbox';

const PORT = 4100;
const platform = process.argv[2];

const main = async () => {
  const sandbox = await startSandbox({ port: PORT });
  // An Android phone reaches this machine through the cable; an iOS simulator shares its network.
  if (platform === 'android') spawnSync('adb', ['reverse', `tcp:${PORT}`, `tcp:${PORT}`], { stdio: 'inherit' });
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
