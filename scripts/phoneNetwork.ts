/**
 * The network of the phone that openBundle.mjs stands in for, in a process of its own: that one loses what Node has.
 * At its other end is the sandbox, under the real addresses.
 */
import { startSandbox } from '../sandbox';
import { deviceOf } from '../sandbox/device';
import { health, signIn, teleconsultation } from '../src/constants/addresses.json';

interface Asked {
  id: number;
  method: string;
  url: string;
  headers: [string, string][] | Record<string, string>;
  body?: string;
}

const PLACES = { [health.prod]: '/health', [signIn.prod]: '/signin', [teleconsultation]: '/nuvex' };

const tell = (name: string, ...values: unknown[]) => process.send?.({ name, values });

const main = async () => {
  const sandbox = await startSandbox({ scenario: 'adult' });
  process.on('message', async ({ id, url, ...request }: Asked) => {
    try {
      const real = Object.keys(PLACES).find((address) => url.startsWith(address));
      if (!real) throw new Error('The sandbox does not stand in for it.');
      const answer = await fetch(sandbox.url + PLACES[real] + url.slice(real.length), request);
      tell('didReceiveNetworkResponse', id, answer.status, Object.fromEntries(answer.headers), url);
      tell('didReceiveNetworkData', id, await answer.text());
      tell('didCompleteNetworkResponse', id, null);
    } catch (error) {
      tell('didCompleteNetworkResponse', id, `${url}: ${(error as Error).message}`);
    }
  });
  process.on('disconnect', () => process.exit());
  process.send?.(deviceOf(sandbox));
};

void main();
