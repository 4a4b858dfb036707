import type { ApiSuccess, Page } from '@/services/types/core';
import type { Person, Session, World } from './world';

/** A request as a handler sees it. Identifiers of the path stand in `params`. */
export interface Call {
  world: World;
  method: string;
  path: string;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Record<string, any>;
  headers: Record<string, string | undefined>;
}

export interface SignedInCall extends Call {
  person: Person;
  session: Session;
}

type Answer = ApiSuccess<unknown> | Bare;

/** An answer without the usual envelope. */
export class Bare {
  constructor(readonly body: object) {}
}

type Handler = (call: SignedInCall) => Answer;
interface OpenHandler {
  open: (call: Call) => Answer;
}

export type Routes = Record<string, Handler | OpenHandler>;

/** For requests that need no session. */
export const open = (handler: OpenHandler['open']): OpenHandler => ({ open: handler });

/** What a handler throws to refuse a request the way the real server would. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    message = code.toLowerCase().replaceAll('_', ' '),
  ) {
    super(message);
  }
}

export const ok = <Data>(data: Data, extra: { page?: Page; token?: string } = {}): ApiSuccess<Data> => ({
  success: true,
  data,
  ...extra,
});

/**
 * A page of a list. The offset counts from the list's start; apps that count from one ask for "11" after
 * ten entries.
 */
export const paged = <Item>(items: Item[], query: Call['query']): ApiSuccess<Item[]> => {
  const size = Math.max(1, Number(query.per_page) || 10);
  const current = Math.floor((Number(query.offset) || 0) / size) + 1;
  const shown = items.slice((current - 1) * size, current * size);
  return ok(shown, {
    page: {
      current_page: current,
      last_page: Math.max(1, Math.ceil(items.length / size)),
      per_page: size,
      to: (current - 1) * size + shown.length,
      total: items.length,
    },
  });
};

export const holds = (keyword: string | undefined, ...texts: (string | null | undefined)[]): boolean =>
  !keyword || texts.some((text) => text?.toLowerCase().includes(keyword.toLowerCase()));

export const found = <Item>(item: Item | undefined, what = 'NOT_FOUND'): Item => {
  if (item === undefined) throw new Refusal(404, what);
  return item;
};

interface Route {
  method: string;
  pattern: RegExp;
  names: string[];
  handler: Handler | OpenHandler;
}

const compile = (routes: Routes): Route[] =>
  Object.entries(routes)
    .map(([key, handler]) => {
      const [method, path] = key.split(' ');
      const names = [...path.matchAll(/{(\w+)}/g)].map(([, name]) => name);
      return { method, names, handler, pattern: new RegExp(`^${path.replace(/{\w+}/g, '([^/]+)')}/?$`) };
    })
    // "users/me" comes before "users/{uuid}".
    .sort((a, b) => a.names.length - b.names.length);

/** Picks the handler by method and path, checks the session and runs it. */
export const answerer = (routes: Routes, sessionOf: (call: Call) => Session | undefined) => {
  const table = compile(routes);
  return (call: Omit<Call, 'params'>): Answer => {
    const here = table.filter(({ pattern }) => pattern.test(call.path));
    if (!here.length) throw new Refusal(404, 'NOT_FOUND', `There is no ${call.path}`);
    const route = here.find(({ method }) => method === call.method);
    if (!route) throw new Refusal(405, 'METHOD_NOT_ALLOWED');
    const values = route.pattern.exec(call.path)!.slice(1).map(decodeURIComponent);
    const params = Object.fromEntries(route.names.map((name, index) => [name, values[index]]));
    const full: Call = { ...call, params };
    if ('open' in route.handler) return route.handler.open(full);
    const session = sessionOf(full);
    const person = session && call.world.people.find(({ uuid }) => uuid === session.person);
    if (!session || !person) throw new Refusal(401, 'TOKEN_INVALID', 'The token is missing or no longer valid');
    if (!person.active) throw new Refusal(401, 'USER_INACTIVE');
    return route.handler({ ...full, session, person });
  };
};
