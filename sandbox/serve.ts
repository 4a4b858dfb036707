/** npx tsx sandbox/serve.ts [--port 4100] [--scenario NAME] [--app FOLDER or ADDRESS] [--reload] */
import { startSandbox } from '.';

const option = (name: string): string | undefined => {
  const at = process.argv.indexOf(`--${name}`);
  return at < 0 ? undefined : process.argv[at + 1];
};

startSandbox({
  port: Number(option('port') ?? 4100),
  scenario: option('scenario'),
  app: option('app') ?? 'dist/web',
  reload: process.argv.includes('--reload'),
}).then(
  ({ url, howToSignIn }) => console.log(`Open ${url}\n${howToSignIn}`),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
