import { appendFileSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin, Rolldown } from 'vite';
import type { Settings } from '../../settings.config.ts';

/** The bundler's list of licences lacks fonts that are only used in style sheets. */
function addFontLicences(file: string): void {
  const notices = readFileSync(file, 'utf8');
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  for (const font of Object.keys(dependencies).filter((name) => name.startsWith('@fontsource'))) {
    if (notices.includes(`## ${font} `)) continue;
    appendFileSync(file, `\n## ${font}\n\n${readFileSync(`node_modules/${font}/LICENSE`, 'utf8')}`);
  }
}

/**
 * Lists the built files by their names without the hash. If several files have the same name, only the first
 * is listed without the hash.
 */
function assetList(bundle: Rolldown.OutputBundle, page: string, base: string) {
  const files: Record<string, string> = {};
  for (const file of Object.values(bundle)) {
    const name = (file.type === 'chunk' ? `${file.name}.js` : file.names[0]) ?? file.fileName;
    files[name in files ? file.fileName : name] = base + file.fileName;
  }
  const styles = page.matchAll(/<link rel="stylesheet"[^>]* href="([^"]+)"/g);
  const main = Object.values(bundle).find(
    (file) => file.type === 'chunk' && file.isEntry && file.name === 'index',
  );
  return {
    files,
    entrypoints: [...Array.from(styles, ([, style = '']) => style.slice(base.length)), main?.fileName],
  };
}

/** Files in the site's root that contain settings or the list of built files. */
export function siteFiles(settings: Settings): Plugin {
  const base = `${settings.BASENAME}/`;
  const files: Record<string, string> = {
    'version.json': JSON.stringify({ version: settings.VERSION }),
    'security.txt': [
      `Contact: mailto:${settings.SECURITY_CONTACT}`,
      'Encryption:',
      'Acknowledgements:',
      'Policy:',
      'Signature:',
      'Hiring:',
      `OpenBugBounty: ${settings.BUG_BOUNTY_PAGE}`,
      '',
    ].join('\n'),
  };
  if (settings.PUSH_WORKER_SCRIPT) {
    const worker = `importScripts('${settings.PUSH_WORKER_SCRIPT}');\n`;
    Object.assign(files, { 'OneSignalSDKWorker.js': worker, 'OneSignalSDKUpdaterWorker.js': worker });
  }
  return {
    name: 'mivelo-site-files',
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        const name = (request.url ?? '').slice(base.length).split('?')[0] ?? '';
        const text = files[name];
        if (text === undefined) return next();
        response.setHeader(
          'content-type',
          name.endsWith('.json')
            ? 'application/json'
            : name.endsWith('.js')
              ? 'text/javascript'
              : 'text/plain',
        );
        response.end(text);
      });
    },
    generateBundle() {
      for (const [fileName, source] of Object.entries(files))
        this.emitFile({ type: 'asset', fileName, source });
    },
    /**
     * Open pages read `version.json` to detect updates. The build ID distinguishes two builds with the same
     * version.
     */
    writeBundle({ dir = '' }, bundle) {
      const page = readFileSync(join(dir, 'index.html'), 'utf8');
      const build = /appBuild = '(\w+)'/.exec(page)?.[1];
      writeFileSync(join(dir, 'version.json'), JSON.stringify({ version: settings.VERSION, build }));
      rmSync(join(dir, 'importmap.json'), { force: true });
      delete bundle['importmap.json'];
      writeFileSync(join(dir, 'asset-manifest.json'), JSON.stringify(assetList(bundle, page, base), null, 2));
      addFontLicences(join(dir, 'licenses.txt'));
    },
  };
}
