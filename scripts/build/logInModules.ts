import { renameSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import type { Plugin } from 'vite';
import { isChunk } from './earlyFiles.ts';
import { firstScreens } from './firstScreens.ts';

/** Notes for `scripts/checkWeights.mjs` which modules a guest loads with the log-in, and who imports each. */
export function logInModules(): Plugin {
  const modules: Record<string, string[]> = {};
  const short = (id: string) => relative(process.cwd(), id.split('?')[0] ?? '');
  return {
    name: 'mivelo-log-in-modules',
    apply: 'build',
    generateBundle(_options, bundle) {
      const seen = new Set<string>();
      const add = (name: string) => {
        const chunk = bundle[name];
        if (seen.has(name) || !isChunk(chunk)) return;
        seen.add(name);
        for (const id of chunk.moduleIds.filter((id) => /\/(src|node_modules)\/.*\.\w+$/.test(id)))
          modules[short(id)] = this.getModuleInfo(id)?.importers.map(short) ?? [];
        chunk.imports.forEach(add);
      };
      for (const { isEntry, name, moduleIds, fileName } of Object.values(bundle).filter(isChunk)) {
        const isFirst = firstScreens.guest.code.some((screen) =>
          moduleIds.some((id) => id.endsWith(`/${screen}`)),
        );
        if ((isEntry && name === 'index') || isFirst) add(fileName);
      }
    },
    writeBundle({ dir = '' }) {
      writeFileSync(join(dir, '../log-in.json'), JSON.stringify(modules));
      // The list of source files is for that script, too, and nobody else's matter.
      renameSync(join(dir, 'manifest.build.json'), join(dir, '../manifest.build.json'));
    },
  };
}
