import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import path from 'node:path';
import type { NextHandleFunction } from 'connect';
import Metro, { type Reporter } from 'metro';
import { HOSTS } from '../service/hosts';
import { answer, Redirect } from '../service/router';
import { allowGoneFolders } from './allowGoneFolders';
import { readFault } from './page/faults';
import { COMPONENTS, sourcesOf } from './phone/components';
import { translate } from './translate';

/*
 * One small server for all that the browser needs: the simulator's page, the bundles, straight from their
 * sources, and the sample services under /service/<host key>.
 */

const ROOT = path.resolve(import.meta.dirname, '..');
const FONT = path.join(ROOT, 'node_modules/@fontsource-variable/noto-sans-sc');
const PAGES: Readonly<Record<string, string>> = { '/': 'index.html', '/frame.html': 'frame.html' };
const TYPES: Readonly<Record<string, string>> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.png': 'image/png',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
  '.woff2': 'font/woff2',
};
const LATE = 3000;

export interface Simulator {
  address: string;
  /** Builds every bundle once, so that the first tap on each is quick. Gives the folders of those that failed. */
  warmUp(): Promise<string[]>;
  close(): Promise<void>;
}

export async function startSimulator({ port = 0, watch = true } = {}): Promise<Simulator> {
  const config = await Metro.loadConfig({ cwd: ROOT });
  if (watch) allowGoneFolders();
  const metro = await Metro.createConnectMiddleware({ ...config, reporter: mistakes() }, { watch });

  const bundle = metro.middleware as NextHandleFunction;

  const server = createServer((request, response) => {
    handle(request, response, () => bundle(request, response, () => send(response, 404, ''))).catch(
      (error: unknown) => {
        // A page that closes breaks off its requests.
        if (response.destroyed) return;
        console.error(error);
        send(response, 500, { code: 'FAULT', message: String(error) });
      },
    );
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const taken = server.address();
  const address = `http://localhost:${typeof taken === 'object' && taken ? taken.port : port}`;

  return {
    address,
    async warmUp() {
      const failed: string[] = [];
      for (const sources of ['simulator/page', ...COMPONENTS.map(({ id }) => sourcesOf(id))]) {
        if (!(await canLoad(bundleAddress(address, sources)))) failed.push(sources);
      }
      return failed;
    },
    async close() {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
      await metro.end();
    },
  };
}

/** The same address as in the two pages: the bundler keeps a bundle by its options. */
function bundleAddress(address: string, entry: string) {
  return `${address}/${entry}/index.bundle?platform=web&dev=true`;
}

async function canLoad(bundle: string) {
  const response = await fetch(bundle);
  await response.arrayBuffer();
  return response.ok;
}

/** Tells of mistakes in the sources. One that keeps many bundles from being built is told once. */
function mistakes(): Reporter {
  let told = '';
  return {
    update(event) {
      if (event.type === 'bundle_build_done') told = '';
      if (event.type !== 'bundling_error' || event.error.message === told) return;
      told = event.error.message;
      console.error(`\n✗ ${told}\n`);
    },
  };
}

async function handle(request: IncomingMessage, response: ServerResponse, next: () => void) {
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
  const [, area = '', ...rest] = pathname.split('/');
  if (PAGES[pathname]) return sendFile(response, path.join(ROOT, 'simulator/page', PAGES[pathname]));
  // Documents in a web view have an origin of their own, and use the same letters.
  if (area === 'fonts') response.setHeader('Access-Control-Allow-Origin', '*');
  if (pathname === '/fonts/index.css') return sendFont(response);
  if (area === 'fonts') {
    // Else each page would first show other letters, and then move its texts.
    response.setHeader('Cache-Control', 'max-age=86400');
    return sendFile(response, path.join(FONT, path.join('/', ...rest)));
  }
  if (area === 'service') return serve(request, response, rest, searchParams);
  if (area === 'simulator' && TYPES[path.extname(pathname)])
    return sendFile(response, path.join(ROOT, pathname));
  // Else a page may show an older build for minutes.
  if (pathname.endsWith('.bundle')) response.setHeader('Cache-Control', 'no-store');
  return next();
}

async function serve(
  request: IncomingMessage,
  response: ServerResponse,
  [hostKey = '', ...rest]: string[],
  query: URLSearchParams,
) {
  const language = request.headers['accept-language'];
  const fault = readFault(request.headers.cookie);
  if ((request.url ?? '').includes(fault.where)) {
    if (fault.kind === 'unreachable') return void response.destroy();
    if (fault.kind === 'error')
      return send(response, 500, { code: 'FAULT', message: translate('服务出错', language) });
    if (fault.kind === 'late') await new Promise((resolve) => setTimeout(resolve, LATE));
  }
  const body = await readBody(request);
  if (body === BROKEN)
    return send(response, 400, { code: 'BAD_JSON', message: translate('请求不是 JSON', language) });
  const reply = await answer(HOSTS[hostKey], {
    method: request.method ?? 'GET',
    path: `/${rest.join('/')}`,
    query,
    headers: request.headers,
    body,
  });
  if (reply.body instanceof Redirect) {
    response.writeHead(302, { Location: encodeURI(reply.body.place) });
    return void response.end();
  }
  return send(response, reply.status, reply.body);
}

const BROKEN = Symbol('broken');

async function readBody(request: IncomingMessage): Promise<unknown> {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  const text = Buffer.concat(parts).toString();
  if (!text) return undefined;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return BROKEN;
  }
}

/**
 * Machines without a Chinese font get one. It goes by the name of a family that the toolkit asks for after the
 * system's own, so it fills in the signs that the system lacks.
 */
async function sendFont(response: ServerResponse) {
  const css = await readFile(path.join(FONT, 'index.css'), 'utf8');
  response.writeHead(200, { 'Content-Type': TYPES['.css'] });
  response.end(
    css.replaceAll('Noto Sans SC Variable', 'Roboto').replaceAll('display: swap', 'display: block'),
  );
}

async function sendFile(response: ServerResponse, file: string) {
  try {
    const content = await readFile(file);
    response.writeHead(200, { 'Content-Type': TYPES[path.extname(file)] ?? 'application/octet-stream' });
    response.end(content);
  } catch {
    send(response, 404, '');
  }
}

function send(response: ServerResponse, status: number, body: unknown) {
  response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' });
  response.end(JSON.stringify(body ?? null));
}
