import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { WebSocket } from 'ws';
import { MARCO, OLIVIA } from './seeds/personIds.ts';
import { storyIds } from './seeds/storyIds.ts';
import { startServer } from './server.ts';
import { state } from './state.ts';
import { issueToken } from './tokens.ts';

const folder = mkdtempSync(join(tmpdir(), 'mivelo-'));
const appFolder = join(folder, 'app');
let server: Awaited<ReturnType<typeof startServer>>;

beforeAll(async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  mkdirSync(join(appFolder, 'static'), { recursive: true });
  writeFileSync(join(appFolder, 'index.html'), '<html><head></head>host page</html>');
  writeFileSync(join(appFolder, 'static', 'main-1a2B_3c4.js'), 'plain');
  writeFileSync(join(appFolder, 'static', 'main-1a2B_3c4.js.br'), 'packed');
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  server = await startServer({ port: 0, appFolder });
});

afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

function request(path: string, headers = {}) {
  return new Promise<IncomingMessage & { text: string }>((resolve, reject) => {
    get({ host: '127.0.0.1', port: server.port, path, headers }, async (response) => {
      let text = '';
      for await (const part of response) text += part;
      resolve(Object.assign(response, { text }));
    }).on('error', reject);
  });
}

it('returns the host page for every path of the app, and 404 for missing files', async () => {
  expect(await request('/post/12?x=1')).toMatchObject({
    statusCode: 200,
    text: expect.stringContaining('host page'),
  });
  expect((await request('/static/gone-12345678.js')).statusCode).toBe(404);
});

it('serves compressed files to browsers that support them', async () => {
  const path = '/static/main-1a2B_3c4.js';
  expect(await request(path, { 'Accept-Encoding': 'gzip, br' })).toMatchObject({
    text: 'packed',
    headers: { 'content-encoding': 'br', 'cache-control': expect.stringContaining('immutable') },
  });
  expect((await request(path)).text).toBe('plain');
});

it.each(['/../secret.txt', '/..%2fsecret.txt', '/%2e%2e/secret.txt', '/static/..%5c..%5c..%5csecret.txt'])(
  'serves no files outside the app’s folder: %s',
  async (path) => {
    expect((await request(path)).text).not.toContain('secret');
  },
);

it('prevents other sites from framing the app, also in the phone view', async () => {
  for (const headers of [{}, { Cookie: 'sandbox-phone=1' }])
    expect((await request('/login', headers)).headers).toMatchObject({
      'x-frame-options': 'SAMEORIGIN',
      'content-security-policy': expect.stringContaining("frame-ancestors 'self'"),
      'x-content-type-options': 'nosniff',
    });
});

it('adds the phone’s scripts to the host page only in the phone view', async () => {
  expect((await request('/')).text).not.toContain('shell.js');
  expect((await request('/', { Cookie: 'a=b; sandbox-phone=1' })).text).toContain(
    '<head><script src="/_sandbox/phone/shell.js">',
  );
});

it('breaks the connection for a fault with `drop`', async () => {
  state.faults = [{ path: '/version.json', drop: true, times: 1 }];
  await expect(request('/version.json')).rejects.toThrow('socket hang up');
});

it('accepts chat connections only with a valid token', async () => {
  const connect = (token: string) =>
    new Promise<string>((resolve) => {
      const socket = new WebSocket(`ws://127.0.0.1:${server.port}/mv-notification/chat`, [token]);
      socket.on('open', () => {
        socket.close();
        resolve('open');
      });
      socket.on('error', ({ message }) => resolve(message));
    });
  expect(await connect(issueToken(200101))).toBe('open');
  expect(await connect('made.up.token')).toContain('401');
});

it('transmits chat messages between browsers, and closes the connection after invalid JSON', async () => {
  const openChat = async (accountId: number) => {
    const socket = new WebSocket(`ws://127.0.0.1:${server.port}/mv-notification/chat`, [
      issueToken(accountId),
    ]);
    const received: string[] = [];
    socket.on('message', (data) => received.push(String(data)));
    await once(socket, 'open');
    socket.send(JSON.stringify({ message: { postId: storyIds.joined }, type: 'JoinChat' }));
    await vi.waitFor(() => expect(received.join()).toContain('AUTHORIZED'));
    return { socket, heard: received };
  };
  const [owner, member] = [await openChat(OLIVIA), await openChat(MARCO)];
  const message = { content: 'Ciao 👋', postId: storyIds.joined };
  member.socket.send(JSON.stringify({ message, type: 'SendMessage' }));
  await vi.waitFor(() => expect(owner.heard.join()).toContain('Ciao 👋'));
  member.socket.send('not a frame');
  const [code] = await once(member.socket, 'close');
  expect(code).toBe(1003);
  await vi.waitFor(() => expect(owner.heard.join()).toContain('UserDisconnected'));
  owner.socket.close();
});
