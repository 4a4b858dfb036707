/*
 * Serves the outside web pages to which the app can lead. The first part of the request's path
 * picks a function from a table, which returns a title and a body, and both go into one HTML shell
 * that is sent as the response. Nothing is kept here between requests: what a page reads or
 * changes lives in the world that the request carries.
 */
import type { ServerResponse } from 'node:http';
import type { World } from '../world';
import { bank, banking, shop, wallet } from './payments';
import { map } from './map';
import { meeting, portal, visitPage } from './teleconsultation';

export interface PageRequest {
  world: World;
  /** Below "/pages". */
  path: string;
  query: Record<string, string>;
}

type Page = (request: PageRequest) => { title: string; body: string };

export const escaped = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/**
 * Only the title is escaped here. The body goes in as markup, so a page must escape request text
 * itself.
 */
export const shell = (title: string, body: string): string => `<!doctype html>
<html lang="th">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  body { margin: 0; font: 16px/1.6 Sarabun, system-ui, sans-serif; color: #222; background: #f6f8fa; }
  main { max-width: 560px; margin: 0 auto; padding: 32px 20px; }
  h1 { font-size: 22px; color: #0265aa; }
  a, button { color: #0265aa; }
  li { margin: 6px 0; }
  pre { overflow-x: auto; font-size: 13px; }
  code { background: #e9eef2; border-radius: 4px; padding: 1px 5px; }
</style>
</head>
<body><main>
${body}
</main></body>
</html>
`;

/** Outside web pages by the first part of their path. Each says what would be there. */
const pages: Record<string, Page> = {
  store: () => ({ title: 'App store', body: '<h1>Vitaro</h1><p>The page of the app in the app store.</p>' }),
  line: () => ({ title: 'LINE', body: '<h1>Line Official Account</h1><p>The hospitals answer here.</p>' }),
  // Decoding comes before escaping, so that an encoded "%3C" also ends up as "&#60;".
  offer: ({ path }) => ({ title: 'Offer', body: `<h1>Offer</h1><p>${escaped(decodeURIComponent(path))}</p>` }),
  map,
  video: ({ path }) => ({ title: 'Video', body: `<h1>Exercise video</h1><p>${escaped(decodeURIComponent(path))}</p>` }),
  coins: () => ({ title: 'Fit points', body: '<h1>1,250</h1><p>Fit points</p>' }),
  bank,
  wallet,
  banking,
  shop,
  ombrix: portal,
  visits: visitPage,
  meeting,
};

export const page = (request: PageRequest, response: ServerResponse): void => {
  const name = request.path.split('/')[1];
  // Looks at own keys only, so "/constructor" gets the 404 page instead of an inherited function.
  const known = Object.hasOwn(pages, name);
  // The page is built before the headers go out, so one that throws leaves the response unstarted.
  const { title, body } = known ? pages[name](request) : { title: 'Not found', body: '<h1>There is no such page</h1>' };
  response.writeHead(known ? 200 : 404, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
  response.end(shell(title, body));
};
