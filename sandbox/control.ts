import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Sandbox } from '.';
import { socialAccounts } from './data/people';
import { devicePage } from './device';
import { escaped, shell } from './pages';
import type { Pushes } from './pushes';
import { scenarios } from './scenarios';

const send = (response: ServerResponse, body: unknown, status = 200): void => {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' });
  response.end(JSON.stringify(body, null, 2));
};

const sendPage = (response: ServerResponse, html: string): void => {
  response.writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
  response.end(html);
};

/** Another start, another name: by it a page sees that the sandbox is not the one it knows. */
const STARTED = randomUUID();

const overview = (sandbox: Sandbox): string =>
  shell(
    'Vitaro sandbox',
    `<h1>Vitaro sandbox</h1>
<p>${escaped(sandbox.howToSignIn.split('\n')[0])}</p>
<p><a href="/">Open the app</a> as the device remembers it, or start with:</p>
<ul>${Object.entries(scenarios)
      .map(([name, { about }]) => `<li><a href="/sandbox/start?scenario=${name}">${name}</a> – ${escaped(about)}</li>`)
      .join('\n')}</ul>
<p>From a terminal:</p>
<pre>${escaped(`curl ${sandbox.url}/sandbox/received
curl ${sandbox.url}/sandbox/refuse -d '{"path": "/user-api/articles", "status": 500, "times": 1}'
curl ${sandbox.url}/sandbox/visit -d '{"state": "PATIENT_CALLING"}'
curl ${sandbox.url}/sandbox/push -d '{"notification": {"title": "Hi"}, "data": {"click_action": "OPEN_HOME"}}'`)}</pre>`,
  );

/** The functions of the sandbox over HTTP, for people and for pages. */
export const controls =
  (sandbox: Sandbox, pushes: Pushes, readBody: (request: IncomingMessage) => Promise<any>) =>
  async (path: string, url: URL, request: IncomingMessage, response: ServerResponse): Promise<void> => {
    const actions: Record<string, () => unknown> = {
      'GET /': () => sendPage(response, overview(sandbox)),
      // Sets the device up as the scenario says, then opens the app.
      'GET /start': () => {
        const asked = url.searchParams;
        if (asked.has('scenario')) sandbox.reset(asked.get('scenario')!);
        const device = { signedIn: asked.has('signed-in'), next: asked.get('next'), language: asked.get('language') };
        sendPage(response, devicePage(sandbox, device));
      },
      'GET /started': () => {
        response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
        response.write(`retry: 200\ndata: ${STARTED}\n\n`);
      },
      'GET /pushes': () => pushes.listen(response),
      'GET /accounts': () => send(response, socialAccounts),
      'GET /codes': () => send(response, sandbox.codes()),
      'GET /received': () => send(response, sandbox.received(url.searchParams.get('pick') ?? undefined)),
      'GET /messages': () => send(response, sandbox.broker.messages()),
      'POST /reset': async () => {
        sandbox.reset((await readBody(request)).scenario);
        send(response, { success: true });
      },
      'POST /refuse': async () => {
        sandbox.refuse(await readBody(request));
        send(response, { success: true });
      },
      'POST /accept': () => {
        sandbox.accept();
        send(response, { success: true });
      },
      'POST /sessions/end': () => {
        sandbox.endSessions();
        send(response, { success: true });
      },
      'POST /visit': async () => {
        const { state, id } = await readBody(request);
        await sandbox.moveVisit(state, id);
        send(response, { success: true });
      },
      'POST /push': async () => {
        await sandbox.push(await readBody(request));
        send(response, { success: true });
      },
    };
    const action = actions[`${request.method} ${path.replace(/(.)\/$/, '$1')}`];
    if (!action)
      return send(response, { success: false, error_message: `There are: ${Object.keys(actions).join(', ')}` }, 404);
    try {
      await action();
    } catch (error) {
      send(response, { success: false, error_message: (error as Error).message }, 400);
    }
  };
