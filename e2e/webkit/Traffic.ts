import { EventEmitter } from 'node:events';
import { createServer, type IncomingMessage, request, type ServerResponse } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';

export type UrlFilter<Asked> = string | RegExp | ((asked: Asked) => boolean);

export interface SeenRequest {
  url: () => string;
  method: () => string;
  headers: () => Record<string, string | undefined>;
}

export interface SeenResponse {
  url: () => string;
  status: () => number;
  json: () => Promise<unknown>;
}

export interface Route {
  continue: () => Promise<void>;
  abort: () => Promise<void>;
}

/** Path to which the pages' scripts report events. The proxy handles it on every host. */
export const EVENTS_PATH = '/__journey/';
const SCRIPTS = `${EVENTS_PATH}scripts.js`;
const IDLE_MS = 500;

export function matchesFilter<Asked extends { url: () => string }>(
  wanted: UrlFilter<Asked>,
  asked: Asked,
): boolean {
  if (typeof wanted === 'function') return wanted(asked);
  if (typeof wanted !== 'string') return wanted.test(asked.url());
  const parts = wanted.split(/\*+/).map((part) => part.replace(/[$()+.?[\\\]^{|}]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}$`).test(asked.url());
}

async function bodyOf(message: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  for await (const part of message) parts.push(part);
  return Buffer.concat(parts);
}

/**
 * Proxy that observes a browser's requests and adds scripts to each document. WebDriver can't do this, and
 * doesn't report console messages.
 */
export class Traffic {
  /**
   * "request" and "response", and events reported by the scripts: "console", "pageerror", "framenavigated"
   * and "domcontentloaded".
   */
  readonly events = new EventEmitter();
  readonly scripts: string[] = [];
  readonly routes = new Map<UrlFilter<SeenRequest>, (route: Route) => unknown>();
  isOffline = false;
  private open = 0;
  private movedAt = 0;
  private readonly server = createServer((asked, reply) => {
    this.forward(asked, reply).catch(() => reply.destroy());
  });

  async start(): Promise<string> {
    this.server.on('upgrade', (asked, socket, head) => this.tunnel(asked, socket, head));
    await new Promise<void>((resolve) => {
      this.server.listen(0, '127.0.0.1', resolve);
    });
    return `127.0.0.1:${(this.server.address() as AddressInfo).port}`;
  }

  async waitUntilIdle(): Promise<void> {
    while (this.open > 0 || Date.now() - this.movedAt < IDLE_MS) await sleep(50);
  }

  close(): void {
    this.server.close();
    this.server.closeAllConnections();
  }

  private async forward(asked: IncomingMessage, reply: ServerResponse): Promise<void> {
    const { url = '', method = 'GET', headers } = asked;
    const kind = new URL(url).pathname.split(EVENTS_PATH)[1];
    if (url.endsWith(SCRIPTS)) {
      reply.writeHead(200, { 'content-type': 'text/javascript', 'cache-control': 'no-store' });
      reply.end(this.scripts.join('\n'));
      return;
    }
    if (kind) {
      const text = (await bodyOf(asked)).toString();
      const [name = '', message = ''] = text.split(/: (.*)/s);
      this.events.emit(kind, { name, message, text: () => text });
      reply.end();
      return;
    }
    this.open += 1;
    reply.on('close', () => {
      this.open -= 1;
      this.movedAt = Date.now();
    });
    const seen: SeenRequest = {
      url: () => url,
      method: () => method,
      headers: () => headers as Record<string, string | undefined>,
    };
    this.events.emit('request', seen);
    if (this.isOffline || !(await this.isLetThrough(seen))) {
      reply.destroy();
      return;
    }
    const body = await bodyOf(asked);
    const send = (isAgain: boolean) => {
      const onward = request(url, { method, headers: { ...headers, 'accept-encoding': 'identity' } });
      // Like all browsers, Safari retries a request whose connection broke.
      onward.on('error', () => (isAgain || reply.destroyed ? reply.destroy() : send(true)));
      onward.on('response', (answer) => this.answer(url, answer, reply).catch(() => reply.destroy()));
      reply.on('close', () => onward.destroy());
      onward.end(body);
    };
    send(false);
  }

  private async isLetThrough(seen: SeenRequest): Promise<boolean> {
    const handle = [...this.routes].findLast(([wanted]) => matchesFilter(wanted, seen))?.[1];
    if (!handle) return true;
    return new Promise((resolve) => {
      void handle({ continue: async () => resolve(true), abort: async () => resolve(false) });
    });
  }

  private async answer(url: string, answer: IncomingMessage, reply: ServerResponse): Promise<void> {
    const { statusCode = 200, headers } = answer;
    const isPage = /html/.test(headers['content-type'] ?? '');
    if (!isPage && !/json/.test(headers['content-type'] ?? '')) {
      reply.writeHead(statusCode, headers);
      answer.pipe(reply);
      return;
    }
    const body = await bodyOf(answer);
    this.events.emit('response', {
      url: () => url,
      status: () => statusCode,
      json: async () => JSON.parse(body.toString()),
    });
    const { 'content-length': _, 'transfer-encoding': __, ...rest } = headers;
    reply.writeHead(statusCode, rest);
    const script = `<script src="${SCRIPTS}"></script>`;
    reply.end(isPage ? body.toString().replace(/<head[^>]*>|$/i, (head) => head + script) : body);
  }

  private tunnel(asked: IncomingMessage, socket: Duplex, head: Buffer): void {
    const { hostname, port, pathname, search } = new URL(asked.url ?? '');
    const onward = connect(Number(port || 80), hostname, () => {
      const lines = asked.rawHeaders.flatMap((name, at, all) => (at % 2 ? [] : `${name}: ${all[at + 1]}`));
      onward.write([`GET ${pathname}${search} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
      onward.write(head);
      onward.pipe(socket).pipe(onward);
    });
    for (const end of [onward, socket]) {
      end.on('error', () => undefined);
      end.on('close', () => [onward, socket].map((one) => one.destroy()));
    }
  }
}
