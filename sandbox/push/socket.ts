import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import { addDevice, receiverIn } from './devices.ts';

const sockets = new WebSocketServer({ noServer: true });

/** Accepts connections of devices. Like the real service, it doesn't verify the user id. */
export function answerPushUpgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
  const userId = receiverIn(request.url);
  if (userId === undefined) return;
  sockets.handleUpgrade(request, socket, head, (opened) => {
    opened.on('close', addDevice({ userId, send: (message) => opened.send(JSON.stringify(message)) }));
  });
}
