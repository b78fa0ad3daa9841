import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { state } from './state.ts';
import { readToken } from './tokens.ts';

const PATH = '/mv-notification/chat';

const sockets = new WebSocketServer({ noServer: true });

function receive(socket: WebSocket, text: string): void {
  try {
    const call = `CHAT ${JSON.parse(text).type}`;
    if (!state.missing.includes(call)) state.missing.push(call);
  } catch {
    socket.close(1003, 'A frame must be JSON');
  }
}

/** Opens the chat socket when a server is asked to. The token, as the only subprotocol, is the way in. */
export function answerUpgrade(request: IncomingMessage, connection: Duplex, head: Buffer): void {
  if (request.url?.split('?')[0] !== PATH) return;
  const id = readToken(request.headers['sec-websocket-protocol'] ?? '');
  if (!state.accounts.some((account) => account.id === id)) {
    connection.end('HTTP/1.1 401 Unauthorized\r\nConnection: close\r\n\r\n');
    return;
  }
  sockets.handleUpgrade(request, connection, head, (socket) => {
    socket.on('message', (data) => receive(socket, String(data)));
  });
}
