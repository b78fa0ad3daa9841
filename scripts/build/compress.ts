import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import type { Plugin, ResolvedConfig } from 'vite';

/** Writes a compressed copy of each text file, so that the web server doesn't compress on every request. */
export function compress(): Plugin {
  let config: ResolvedConfig;
  return {
    name: 'mivelo-compress',
    apply: 'build',
    configResolved(resolved) {
      config = resolved;
    },
    writeBundle: {
      order: 'post',
      sequential: true,
      handler() {
        for (const file of readdirSync(config.build.outDir, { recursive: true, withFileTypes: true })) {
          if (!file.isFile() || !/\.(js|css|html|json|svg|txt)$/.test(file.name)) continue;
          const path = join(file.parentPath, file.name);
          const source = readFileSync(path);
          if (source.length < 1024) continue;
          writeFileSync(`${path}.gz`, gzipSync(source, { level: 9 }));
          writeFileSync(`${path}.br`, brotliCompressSync(source));
        }
      },
    },
  };
}
