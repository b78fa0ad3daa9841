import { getRequestListener } from '@hono/node-server';
import type { Plugin } from 'vite';
import { SHELL_PATH } from './phone/injectShell.ts';
import { socketFetch } from './socketFetch.ts';

type Sandbox = typeof import('./app.ts');
type Chat = typeof import('./chat.ts');
type Push = typeof import('./push/socket.ts');

/** Runs the back end inside the dev server, on the same port. Code changes apply from the next request. */
export function sandboxInDevServer(): Plugin {
  return {
    name: 'mivelo-sandbox',
    apply: 'serve',
    configureServer(server) {
      let loadedSandbox: Sandbox | undefined;
      let handle: ReturnType<typeof getRequestListener>;

      server.middlewares.use(async (request, response, next) => {
        try {
          const sandbox = (await server.ssrLoadModule('/sandbox/app.ts')) as Sandbox;
          if (!sandbox.isSandboxPath((request.url ?? '').split('?')[0] ?? '')) return next();
          if (sandbox !== loadedSandbox) {
            loadedSandbox = sandbox;
            handle = getRequestListener(socketFetch(sandbox.createSandbox()), {
              overrideGlobalObjects: false,
            });
          }
          await handle(request, response);
        } catch (failure) {
          next(failure);
        }
      });

      server.httpServer?.on('upgrade', async (request, connection, head) => {
        const { answerUpgrade } = (await server.ssrLoadModule('/sandbox/chat.ts')) as Chat;
        answerUpgrade(request, connection, head);
        const { answerPushUpgrade } = (await server.ssrLoadModule('/sandbox/push/socket.ts')) as Push;
        answerPushUpgrade(request, connection, head);
      });
    },
    transformIndexHtml: () => [{ tag: 'script', attrs: { src: SHELL_PATH }, injectTo: 'head-prepend' }],
  };
}
