import { fileURLToPath } from 'node:url';
import { build, type Rolldown } from 'vite';
import type { PreloadConfig } from '../../src/app/early/early.ts';
import { browserSupport } from './browserSupport/browserSupport.ts';
import { TARGET } from './browserSupport/oldestBrowsers.ts';

/**
 * Builds `src/app/early/early.ts` as an inline script. It requests files and data of the first screen before
 * the app's code has loaded.
 */
export async function earlyScript(config: PreloadConfig): Promise<string> {
  const result = await build({
    configFile: false,
    logLevel: 'warn',
    plugins: [browserSupport()],
    publicDir: false,
    define: { __EARLY__: JSON.stringify(config) },
    resolve: { alias: { '@': fileURLToPath(new URL('../../src', import.meta.url)) } },
    build: {
      write: false,
      target: TARGET,
      rolldownOptions: {
        checks: { pluginTimings: false },
        input: 'src/app/early/early.ts',
        output: { format: 'iife' },
      },
    },
  });
  const [{ output }] = [result].flat() as [Rolldown.RolldownOutput];
  return output[0].code.trim().replaceAll('</', '<\\/');
}
