/*
 * Carries the chat's WebSocket connections from upgrade to close. answerUpgrade checks path, token
 * and chat mode, then hands the opened socket to serve, which registers it with the rooms and
 * passes each message to answerFrame. A connection stays registered until its socket closes,
 * whichever side ends it.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { answerFrame } from './chat/answerFrame.ts';
import { type Connection, connect, disconnect } from './chat/rooms.ts';
import { state } from './state.ts';
import { readToken, type Session } from './tokens.ts';

const PATH = '/mv-notification/chat';

/**
 * It listens on no port of its own: the HTTP server's upgrade requests must be passed to
 * answerUpgrade.
 */
const socketServer = new WebSocketServer({ noServer: true });

function serve(socket: WebSocket, { accountId, id: sessionId }: Session): void {
  const connection: Connection = {
    accountId,
    sessionId,
    send: (frame) => socket.send(JSON.stringify(frame)),
    // Terminating skips the closing handshake, so the client sees code 1006, as after a lost
    // network.
    drop: () => socket.terminate(),
  };
  connect(connection);
  socket.on('close', () => disconnect(connection));
  socket.on('message', (data) => {
    try {
      answerFrame(String(data), connection);
    } catch (failure) {
      // Malformed JSON ends the connection with 1003; anything else that is thrown is logged and
      // ends it with 1011.
      if (failure instanceof SyntaxError) return socket.close(1003, 'A frame must be JSON');
      console.error(failure);
      socket.close(1011, 'INTERNAL_ERROR');
    }
  });
}

/** Accepts WebSocket connections to the chat. Clients send their token as the only subprotocol. */
export function answerUpgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
  // A request for another path is left untouched, so that another listener can still take it.
  if (request.url?.split('?')[0] !== PATH) return;
  const refuse = (status: string) => socket.end(`HTTP/1.1 ${status}\r\nConnection: close\r\n\r\n`);
  const session = readToken(request.headers['sec-websocket-protocol'] ?? '');
  // A readable token isn't enough: its account must exist in the current state. This comes before
  // the chat mode, so a bad token gets 401 even when the chat is unreachable.
  if (!session || !state.accounts.some(({ id }) => id === session.accountId)) refuse('401 Unauthorized');
  else if (state.chatMode === 'unreachable') refuse('503 Service Unavailable');
  else socketServer.handleUpgrade(request, socket, head, (opened) => serve(opened, session));
}
