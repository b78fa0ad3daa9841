import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Plugin, type ResolvedConfig } from 'vite';

/** What the worker keeps for offline use: the host page, and the main app's files, whose names carry their hash. */
function precacheList(folder: string) {
  const page = readFileSync(join(folder, 'index.html'));
  const built = readdirSync(join(folder, 'static'), { recursive: true, withFileTypes: true })
    .filter((file) => file.isFile() && !/\.(br|gz|map|wasm)$/.test(file.name))
    .map((file) => `/${join(file.parentPath, file.name).slice(folder.length + 1)}`);
  return [
    { url: '/index.html', revision: createHash('md5').update(page).digest('hex') },
    ...built.sort().map((url) => ({ url, revision: null })),
  ];
}

/** Builds the service worker after the app, because it carries the list of the app's files. */
export function serviceWorker(): Plugin {
  let config: ResolvedConfig;
  return {
    name: 'mivelo-service-worker',
    apply: 'build',
    configResolved(resolved) {
      config = resolved;
    },
    writeBundle: {
      order: 'post',
      sequential: true,
      async handler() {
        const { outDir } = config.build;
        await build({
          configFile: false,
          logLevel: 'warn',
          publicDir: false,
          define: {
            __PRECACHE__: JSON.stringify(precacheList(outDir)),
            'process.env.NODE_ENV': '"production"',
          },
          build: {
            outDir,
            emptyOutDir: false,
            rolldownOptions: {
              input: 'src/app/serviceWorker/worker.ts',
              output: { format: 'iife', entryFileNames: 'service-worker.js' },
            },
          },
        });
      },
    },
  };
}
