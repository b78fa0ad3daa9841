import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import { addDevice, receiverIdOf } from './devices.ts';

const socketServer = new WebSocketServer({ noServer: true });

/** Accepts connections of devices. Like the real service, it doesn't verify the user id. */
export function answerPushUpgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
  const userId = receiverIdOf(request.url);
  if (userId === undefined) return;
  socketServer.handleUpgrade(request, socket, head, (webSocket) => {
    webSocket.on('close', addDevice({ userId, send: (message) => webSocket.send(JSON.stringify(message)) }));
  });
}
