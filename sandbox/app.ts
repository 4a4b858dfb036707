import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { extname, join, normalize, resolve, sep } from 'node:path';
import type { Duplex } from 'node:stream';

interface Application {
  id?: string;
  version?: string;
}

export interface AppSource {
  serve(request: IncomingMessage, response: ServerResponse, application?: Application): void;
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

/** The page tells the app under which id it is installed; in a browser nobody else could. */
const named = (html: string, { id = 'com.vitaro.app.dev', version = '3.0.0' }: Application = {}): string =>
  html.replace(
    '<head>',
    `<head>\n    <meta name="application-id" content="${id}">\n    <meta name="application-version" content="${version}">`,
  );

/** A sandbox that was edited starts anew, and so must a page that knows the earlier one. */
const FOLLOW_SANDBOX = `<script>
  let known;
  new EventSource('/sandbox/started').onmessage = ({ data }) => (known ??= data) === data || location.reload();
</script>`;

const sendPage = (response: ServerResponse, html: string): void => {
  response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-store' });
  response.end(html);
};

const fromFolder = (folder: string): AppSource => {
  const root = resolve(folder);
  return {
    serve(request, response, application) {
      const path = decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname);
      const file = normalize(join(root, path));
      const isFile = file.startsWith(root + sep) && existsSync(file) && statSync(file).isFile();
      if (isFile && extname(file) !== '.html') {
        response.writeHead(200, { 'content-type': TYPES[extname(file)] ?? 'application/octet-stream' });
        createReadStream(file).pipe(response);
        return;
      }
      // A missing script must not arrive as a page.
      if (!isFile && extname(path)) {
        response.writeHead(404).end();
        return;
      }
      const index = join(root, 'index.html');
      if (!existsSync(index)) {
        response
          .writeHead(404, { 'content-type': 'text/plain' })
          .end(`There is no web build in ${root}. Make one: npm run web\n`);
        return;
      }
      sendPage(response, named(readFileSync(index, 'utf8'), application));
    },
    upgrade: (_request, socket) => void socket.destroy(),
  };
};

const fromServer = (address: string, follows: boolean): AppSource => {
  const { hostname, port, host } = new URL(address);
  const settings = ({ url, method, headers }: IncomingMessage) => ({
    hostname,
    port,
    method,
    path: url,
    headers: { ...headers, host, 'accept-encoding': 'identity', ...(headers.origin && { origin: address }) },
  });
  return {
    serve(request, response, application) {
      const ask = forward(settings(request), (reply) => {
        if (!reply.headers['content-type']?.startsWith('text/html')) {
          response.writeHead(reply.statusCode ?? 502, reply.headers);
          reply.pipe(response);
          return;
        }
        let html = '';
        reply.setEncoding('utf8');
        reply.on('data', (chunk) => (html += chunk));
        reply.on('end', () => {
          if (follows) html = html.replace('</body>', `${FOLLOW_SANDBOX}</body>`);
          sendPage(response, named(html, application));
        });
      });
      ask.on('error', () => {
        if (!response.headersSent) response.writeHead(502, { 'content-type': 'text/plain' });
        response.end(`No development server answers at ${address}.\n`);
      });
      request.pipe(ask);
    },
    upgrade(request, socket, head) {
      const ask = forward(settings(request));
      ask.on('upgrade', (reply, other, first) => {
        const lines = Object.entries(reply.headers).map(([name, value]) => `${name}: ${value}`);
        socket.write(`HTTP/1.1 101 Switching Protocols\r\n${lines.join('\r\n')}\r\n\r\n`);
        if (first.length) socket.write(first);
        if (head.length) other.write(head);
        other.pipe(socket).pipe(other);
        other.on('error', () => socket.destroy());
        socket.on('error', () => other.destroy());
      });
      ask.on('error', () => socket.destroy());
      ask.on('response', () => socket.destroy());
      ask.end();
    },
  };
};

const nothing: AppSource = {
  serve: (_request, response) => void response.writeHead(302, { location: '/sandbox' }).end(),
  upgrade: (_request, socket) => void socket.destroy(),
};

export const appFrom = (source?: string, follows = false): AppSource => {
  if (!source) return nothing;
  return /^https?:/.test(source) ? fromServer(source, follows) : fromFolder(source);
};
