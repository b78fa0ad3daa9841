import type { Plugin } from 'vite';

const page = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Components of Mivelo</title>
    <script>window.mayLoadOutsideScripts = () => true;</script>
  </head>
  <body>
    <div id="root" class="old-app"></div>
    <div id="mf-root"></div>
    <script type="module" src="/src/app/gallery.tsx"></script>
  </body>
</html>`;

/** Serves a page with all components at /_gallery, only during development. */
export function gallery(): Plugin {
  return {
    name: 'mivelo-gallery',
    apply: 'serve',
    configureServer(server) {
      server.middlewares.use('/_gallery', async (_request, response) => {
        response.setHeader('content-type', 'text/html');
        response.end(await server.transformIndexHtml('/_gallery', page));
      });
    },
  };
}
