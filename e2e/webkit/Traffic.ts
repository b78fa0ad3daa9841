import { EventEmitter } from 'node:events';
import { createServer, type IncomingMessage, request, type ServerResponse } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';

export type UrlFilter<Message> = string | RegExp | ((message: Message) => boolean);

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

export function matchesFilter<Message extends { url: () => string }>(
  filter: UrlFilter<Message>,
  message: Message,
): boolean {
  if (typeof filter === 'function') return filter(message);
  if (typeof filter !== 'string') return filter.test(message.url());
  const parts = filter.split(/\*+/).map((part) => part.replace(/[$()+.?[\\\]^{|}]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}$`).test(message.url());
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
  private readonly server = createServer((incoming, response) => {
    this.forward(incoming, response).catch(() => response.destroy());
  });

  async start(): Promise<string> {
    this.server.on('upgrade', (incoming, socket, head) => this.tunnel(incoming, socket, head));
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

  private async forward(incoming: IncomingMessage, response: ServerResponse): Promise<void> {
    const { url = '', method = 'GET', headers } = incoming;
    const kind = new URL(url).pathname.split(EVENTS_PATH)[1];
    if (url.endsWith(SCRIPTS)) {
      response.writeHead(200, { 'content-type': 'text/javascript', 'cache-control': 'no-store' });
      response.end(this.scripts.join('\n'));
      return;
    }
    if (kind) {
      const text = (await bodyOf(incoming)).toString();
      const [name = '', message = ''] = text.split(/: (.*)/s);
      this.events.emit(kind, { name, message, text: () => text });
      response.end();
      return;
    }
    this.open += 1;
    response.on('close', () => {
      this.open -= 1;
      this.movedAt = Date.now();
    });
    const seenRequest: SeenRequest = {
      url: () => url,
      method: () => method,
      headers: () => headers as Record<string, string | undefined>,
    };
    this.events.emit('request', seenRequest);
    if (this.isOffline || !(await this.isLetThrough(seenRequest))) {
      response.destroy();
      return;
    }
    const body = await bodyOf(incoming);
    const send = (isRetry: boolean) => {
      const outgoing = request(url, { method, headers: { ...headers, 'accept-encoding': 'identity' } });
      // Like all browsers, Safari retries a request whose connection broke.
      outgoing.on('error', () => (isRetry || response.destroyed ? response.destroy() : send(true)));
      outgoing.on('response', (upstreamResponse) =>
        this.answer(url, upstreamResponse, response).catch(() => response.destroy()),
      );
      response.on('close', () => outgoing.destroy());
      outgoing.end(body);
    };
    send(false);
  }

  private async isLetThrough(seenRequest: SeenRequest): Promise<boolean> {
    const handle = [...this.routes].findLast(([filter]) => matchesFilter(filter, seenRequest))?.[1];
    if (!handle) return true;
    return new Promise((resolve) => {
      void handle({ continue: async () => resolve(true), abort: async () => resolve(false) });
    });
  }

  private async answer(
    url: string,
    upstreamResponse: IncomingMessage,
    response: ServerResponse,
  ): Promise<void> {
    const { statusCode = 200, headers } = upstreamResponse;
    const isPage = /html/.test(headers['content-type'] ?? '');
    if (!isPage && !/json/.test(headers['content-type'] ?? '')) {
      response.writeHead(statusCode, headers);
      upstreamResponse.pipe(response);
      return;
    }
    const body = await bodyOf(upstreamResponse);
    this.events.emit('response', {
      url: () => url,
      status: () => statusCode,
      json: async () => JSON.parse(body.toString()),
    });
    const { 'content-length': _, 'transfer-encoding': __, ...rest } = headers;
    response.writeHead(statusCode, rest);
    const script = `<script src="${SCRIPTS}"></script>`;
    response.end(isPage ? body.toString().replace(/<head[^>]*>|$/i, (head) => head + script) : body);
  }

  private tunnel(incoming: IncomingMessage, socket: Duplex, head: Buffer): void {
    const { hostname, port, pathname, search } = new URL(incoming.url ?? '');
    const outgoing = connect(Number(port || 80), hostname, () => {
      const lines = incoming.rawHeaders.flatMap((name, index, all) =>
        index % 2 ? [] : `${name}: ${all[index + 1]}`,
      );
      outgoing.write([`GET ${pathname}${search} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
      outgoing.write(head);
      outgoing.pipe(socket).pipe(outgoing);
    });
    for (const end of [outgoing, socket]) {
      end.on('error', () => undefined);
      end.on('close', () => [outgoing, socket].map((one) => one.destroy()));
    }
  }
}
