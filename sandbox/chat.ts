import type { EventEmitter } from 'node:events';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Account } from './seeds/accounts.ts';
import { state } from './state.ts';
import { readToken } from './tokens.ts';

const PATH = '/mv-notification/chat';

/** Who is connected, with the account that the token named. */
const members = new Map<WebSocket, Account>();

function accountOf(request: IncomingMessage): Account | undefined {
  const id = readToken(request.headers['sec-websocket-protocol'] ?? '');
  return state.accounts.find((account) => account.id === id);
}

function receive(socket: WebSocket, text: string): void {
  try {
    const { type } = JSON.parse(text);
    const call = `CHAT ${type}`;
    if (!state.missing.includes(call)) state.missing.push(call);
  } catch {
    socket.close(1003, 'A frame must be JSON');
  }
}

/** Opens the chat socket on a server. The token, as the only subprotocol, is the way in. */
export function openChat(server: EventEmitter): void {
  const sockets = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request: IncomingMessage, connection: Duplex, head: Buffer) => {
    if (request.url?.split('?')[0] !== PATH) return;
    const account = accountOf(request);
    if (!account) {
      connection.end('HTTP/1.1 401 Unauthorized\r\nConnection: close\r\n\r\n');
      return;
    }
    sockets.handleUpgrade(request, connection, head, (socket) => {
      members.set(socket, account);
      socket.on('message', (data) => receive(socket, String(data)));
      socket.on('close', () => members.delete(socket));
    });
  });
}
