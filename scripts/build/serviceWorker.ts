import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Plugin, type ResolvedConfig } from 'vite';
import { browserSupport } from './browserSupport/browserSupport.ts';
import { TARGET } from './browserSupport/oldestBrowsers.ts';

/** ID of the build, and the files that the service worker caches. */
function contentOf(folder: string) {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /^(static|texts|mf-[a-z]+)\/.*\.(?!br$|gz$|map$|wasm$)\w+$/.test(file))
    // Skip the emoji font and the PDF reader, which few devices need, and the experience page, which isn't
    // mounted.
    .filter((file) => !/noto-emoji|\/pdf\.|mf-experiences|ExperienceDetailPage-/.test(file))
    .sort();
  const isForAll = (file: string) => file.startsWith('static/');
  return {
    id: JSON.parse(readFileSync(join(folder, 'version.json'), 'utf8')).build,
    files: files.filter(isForAll),
    later: files.filter((file) => !isForAll(file)),
  };
}

/** Builds the service worker after the app, because it includes the list of the app's files. */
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
          plugins: [browserSupport()],
          publicDir: false,
          define: {
            __BUILD__: JSON.stringify(contentOf(outDir)),
          },
          build: {
            target: TARGET,
            outDir,
            emptyOutDir: false,
            rolldownOptions: {
              checks: { pluginTimings: false },
              input: 'src/app/serviceWorker/worker.ts',
              output: { format: 'iife', entryFileNames: 'service-worker.js' },
            },
          },
        });
      },
    },
  };
}
