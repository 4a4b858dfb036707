/**
 * Local stand-ins for everything that the app talks to, behind one address on this machine: the back ends,
 * the broker, the outside web pages and the app itself.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { appFrom, type AppSource } from './app';
import { createBroker } from './broker';
import { controls } from './control';
import { health } from './health';
import { nuvex, nuvexSession } from './nuvex';
import { isVisitClient, moveVisit } from './nuvex/visits';
import { page } from './pages';
import { picture } from './pictures';
import { createPushes, type PushMessage } from './pushes';
import { answerer, Bare, Refusal, type Call } from './routes';
import { createRules, isAnswer, matches, type Rule } from './rules';
import { scenarioOf, worldOf, type Scenario } from './scenarios';
import { signin, signinSession } from './signin';
import { NEWCOMER, PIN } from './data/people';
import { CODE, type World } from './world';

export type { PushMessage } from './pushes';
export type { Rule } from './rules';
export type { ScenarioName } from './scenarios';

export interface SandboxOptions {
  /** 0, the default, takes any free one. */
  port?: number;
  /** The address of this machine under which others reach it; without one, nobody else does. */
  host?: string;
  scenario?: string;
  /** A folder with a web build, or the address of a running development server. */
  app?: string;
  /** Open pages follow edits: the development server reaches them, and they start anew with the sandbox. */
  reload?: boolean;
}

/** A request that the app sent to one of the back ends. */
export interface Received {
  service: Service;
  method: string;
  /** Below the back end's address, such as "/user-api/login". */
  path: string;
  query: Record<string, string>;
  body: any;
  headers: Record<string, string | undefined>;
  status?: number;
}

type Service = 'health' | 'signin' | 'nuvex' | 'files' | 'pages';

const bearer = ({ headers }: Pick<Call, 'headers'>): string => headers.authorization?.replace(/^Bearer /, '') ?? '';

const BACK_ENDS: Record<'health' | 'signin' | 'nuvex', ReturnType<typeof answerer>> = {
  health: answerer(health, (call) => call.world.sessions.get(bearer(call))),
  signin: answerer(signin, (call) => signinSession(call.world, bearer(call))),
  nuvex: answerer(nuvex, (call) => nuvexSession(call.world, bearer(call))),
};

const readAll = async (request: IncomingMessage): Promise<Buffer> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
};

const readForm = async (content: Buffer, type: string): Promise<Record<string, unknown>> => {
  const form = await new Response(new Uint8Array(content), { headers: { 'content-type': type } }).formData();
  // The phone's own kind of form, which the compiler knows here, cannot be read.
  const fields = [...(form as unknown as Iterable<[string, string | File]>)];
  return Object.fromEntries(
    fields.map(([name, value]) => [
      name,
      typeof value === 'string' ? value : { name: value.name, type: value.type, size: value.size },
    ]),
  );
};

const readBody = async (request: IncomingMessage): Promise<any> => {
  const content = await readAll(request);
  if (!content.length) return {};
  const type = request.headers['content-type'] ?? '';
  try {
    const body = type.startsWith('multipart/') ? await readForm(content, type) : JSON.parse(content.toString());
    if (body !== null && typeof body === 'object') return body;
  } catch {
    // Told below.
  }
  throw new Refusal(400, 'BAD_REQUEST', 'The body cannot be read');
};

const failure = ({ code, message }: Pick<Refusal, 'code' | 'message'>) => ({
  success: false as const,
  error_code: code,
  error_message: message,
});

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

export const startSandbox = async (options: SandboxOptions = {}) => {
  const { host = '127.0.0.1' } = options;
  let scenarioName: string;
  let scenario: Scenario;
  let world: World;
  let rules = createRules();
  const received: Received[] = [];
  const pushes = createPushes();
  const broker = createBroker((...client) => isVisitClient(world, ...client));
  const app: AppSource = appFrom(options.app, options.reload);

  const reset = (name = 'signed-out'): void => {
    scenario = scenarioOf(name);
    scenarioName = name;
    world = worldOf(scenario);
    rules = createRules(scenario.rules);
    received.length = 0;
  };
  reset(options.scenario);

  const send = (response: ServerResponse, status: number, body: unknown, origin: string): void => {
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    response.writeHead(status, { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' });
    // Records name this server's own pages without knowing under which address somebody reaches it.
    response.end(
      text.replaceAll('sandbox://', `${origin}/`).replaceAll('sandbox-ws://', `${origin.replace(/^http/, 'ws')}/`),
    );
  };

  const answer = async (
    service: Service,
    path: string,
    url: URL,
    request: IncomingMessage,
    response: ServerResponse,
  ) => {
    const entry: Received = {
      service,
      method: request.method ?? 'GET',
      path,
      query: Object.fromEntries(url.searchParams),
      body: undefined,
      headers: request.headers as Received['headers'],
    };
    received.push(entry);
    const now = world;
    try {
      entry.body = await readBody(request);
    } catch (error) {
      entry.status = 400;
      return send(response, 400, failure(error as Refusal), url.origin);
    }
    const rule = rules.take(entry);
    if (rule?.delay) await pause(rule.delay);
    if (rule?.cut) return void response.socket?.destroy();
    if (rule && isAnswer(rule)) {
      entry.status = rule.status ?? (rule.error_code ? 400 : 200);
      const body =
        rule.body ?? failure({ code: rule.error_code ?? 'REFUSED', message: rule.error_message ?? 'Refused' });
      return send(response, entry.status, body, url.origin);
    }
    if (service === 'files') return picture(path, response);
    if (service === 'pages') return page({ world: now, path, query: entry.query }, response);
    try {
      const result = BACK_ENDS[service]({ ...entry, world: now });
      if (rule?.lost) {
        // Without a beginning of the answer, a browser would send the request again by itself.
        response.writeHead(200, { 'content-length': '1' });
        response.flushHeaders();
        await pause(50);
        return void response.socket?.destroy();
      }
      entry.status = 200;
      send(response, 200, result instanceof Bare ? result.body : result, url.origin);
    } catch (error) {
      const refusal = error instanceof Refusal ? error : new Refusal(500, 'INTERNAL_ERROR', String(error));
      if (refusal !== error) console.error(error);
      entry.status = refusal.status;
      send(response, refusal.status, failure(refusal), url.origin);
    }
  };

  const handle = async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    const [, place, rest = '/'] = /^\/(health|signin|nuvex|files|pages|sandbox)(\/.*)?$/.exec(url.pathname) ?? [];
    if (!place) return app.serve(request, response, scenario.application);
    if (place === 'sandbox') return control(rest, url, request, response);
    return answer(place as Service, rest, url, request, response);
  };

  const server = createServer((request, response) => {
    handle(request, response).catch((error) => {
      console.error(error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });
  // The server itself loses sight of those that were upgraded.
  const sockets = new Set<Socket>();
  server.on('connection', (socket: Socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  server.on('upgrade', (request, socket, head) => {
    if (request.url?.startsWith('/mqtt')) void broker.connect(request, socket, head);
    else if (options.reload) app.upgrade(request, socket, head);
    else socket.destroy();
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) =>
      reject(
        error.code === 'EADDRINUSE' ? new Error(`Port ${options.port} is taken. Choose another with --port.`) : error,
      ),
    );
    server.listen(options.port ?? 0, host, resolve);
  });
  const url = `http://${host}:${(server.address() as AddressInfo).port}`;

  const sandbox = {
    url,
    howToSignIn:
      `Sign in with the phone number 0812345678 and the code ${CODE}; the PIN is ${PIN}. ` +
      `A new person has ${NEWCOMER.mobile_no} and the citizen id ${NEWCOMER.cid}.\n` +
      `Other people and moments: ${url}/sandbox`,
    /** Starts again from a scenario: everybody is signed out, and no rule is left. */
    reset,
    /** Refuses, delays or breaks the requests that the rule picks. */
    refuse: (rule: Rule): void => rules.add(rule),
    /** Answers everything as usual again. */
    accept: (): void => rules.clear(),
    /** The requests so far, oldest first; "POST /user-api/login" picks some of them. */
    received: (pick?: string): Received[] => {
      if (!pick) return [...received];
      const [method, path] = pick.includes(' ') ? pick.split(' ') : [undefined, pick];
      return received.filter((request) => matches({ method, path }, request));
    },
    /** Ends every session, as if the tokens had run out. */
    endSessions: (): void => world.sessions.clear(),
    codes: () => [...world.codes],
    /** Resolves when an open page has the message. */
    push: (message: PushMessage): Promise<void> => pushes.send(message),
    broker,
    /** The clinic moves the latest visit on, or that of this id: "PATIENT_HOLDING", "PATIENT_CALLING", "PATIENT_FINISHED". */
    moveVisit: (state: string, id?: number): Promise<void> => broker.publish(moveVisit(world, state, id), state),
    /** What the sandbox knows, for whoever has to change it in the middle of a journey. */
    world: (): World => world,
    scenario: (): Scenario => scenario,
    scenarioName: (): string => scenarioName,
    close: async (): Promise<void> => {
      pushes.close();
      await broker.close();
      sockets.forEach((socket) => socket.destroy());
      await new Promise((resolve) => server.close(resolve));
    },
  };
  const control = controls(sandbox, pushes, readBody);
  return sandbox;
};

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;
