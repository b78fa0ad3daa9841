import { once } from 'node:events';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createAdaptorServer } from '@hono/node-server';
import { createSandbox } from './app.ts';
import { appFiles } from './appFiles.ts';
import { answerUpgrade } from './chat.ts';
import { answerPushUpgrade } from './push/socket.ts';
import { socketFetch } from './socketFetch.ts';

interface ServerOptions {
  /** 0 selects any free port. */
  port?: number;
  appFolder?: string;
}

/** Serves the back end and the built app on one port, for this machine only. */
export async function startServer({
  port = Number(process.env.PORT || 4200),
  appFolder = 'build/app',
}: ServerOptions = {}) {
  const app = createSandbox();
  app.get('*', appFiles(appFolder));
  const server = createAdaptorServer({ fetch: socketFetch(app), overrideGlobalObjects: false }) as Server;
  server.on('upgrade', answerUpgrade);
  server.on('upgrade', answerPushUpgrade);

  server.listen(port, '127.0.0.1');
  try {
    await once(server, 'listening');
  } catch (failure) {
    if (Object(failure).code !== 'EADDRINUSE') throw failure;
    console.error(
      `Port ${port} is in use. Stop the other process, or choose another port: PORT=4300 npm start`,
    );
    process.exit(1);
  }

  const url = `http://localhost:${(server.address() as AddressInfo).port}`;
  console.log(`Mivelo runs at ${url}. Test accounts: ${url}/_sandbox`);
  return {
    port: (server.address() as AddressInfo).port,
    async close(): Promise<void> {
      server.close();
      server.closeAllConnections();
      await once(server, 'close');
    },
  };
}
