import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { Plugin, Rolldown } from 'vite';
import type { Settings } from '../../settings.config.ts';
import { buildId } from './buildId.ts';
import { earlyFiles } from './earlyFiles.ts';
import { earlyScript } from './earlyScript.ts';
import { firstRequests } from './firstScreens.ts';

const TOUCH_ICON_SIZES = [57, 60, 72, 76, 114, 120, 144, 152, 180];

/**
 * Matches tags with a setting. They are removed if the setting is empty, because an empty URL loads the page
 * itself.
 */
const TAG_OF_SETTING = /<[^<>]*"%([A-Z_]+)%"[^<>]*>/g;

export const microFrontends = (): string[] =>
  readdirSync('src').filter((folder) => folder.startsWith('mf-') && existsSync(`src/${folder}/index.ts`));

/** Micro-frontends that the app mounts. `mf-experiences` is built, but not mounted. */
const mountedMicroFrontends = () => microFrontends().filter((folder) => folder !== 'mf-experiences');

/** The logo as a data URL, so that the splash screen needs no request. */
function logoUrl(): string {
  const drawing = readFileSync('scripts/art/logo.svg', 'utf8').replace(/\n\s*/g, '');
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`;
}

/**
 * Runs the main bundle's chunks one by one, before the main script. Together they would block a cheap phone
 * for too long.
 */
function runInParts(html: string): string {
  const main = html.match(/<script type="module" crossorigin src="[^"]*"><\/script>/)?.[0];
  if (!main) return html;
  return html
    .replace(main, '')
    .replace(
      /<link rel="modulepreload" crossorigin href="([^"]*)">/g,
      '<script type="module" crossorigin src="$1"></script>',
    )
    .replace('</head>', `${main}\n  </head>`);
}

/** Adds the micro-frontends to the build's own import map, because a page can have only one. */
function addToImportMap(bundle: Rolldown.OutputBundle | undefined, entries: Record<string, string>): boolean {
  const map = bundle?.['importmap.json'];
  if (map?.type !== 'asset') return false;
  const { imports } = JSON.parse(String(map.source));
  map.source = JSON.stringify({ imports: { ...entries, ...imports } });
  return true;
}

export function hostPage(settings: Settings): Plugin {
  const base = `${settings.BASENAME}/`;
  return {
    name: 'mivelo-host-page',
    transformIndexHtml: {
      order: 'post',
      async handler(html, { bundle }) {
        const entries = mountedMicroFrontends().map((folder) => {
          const chunk = Object.values(bundle ?? {}).find(
            (file) => file.type === 'chunk' && file.isEntry && file.name === folder,
          );
          return [`@mivelo/${folder}`, `${base}${chunk?.fileName ?? `src/${folder}/index.ts`}`] as const;
        });
        const touchIcons = TOUCH_ICON_SIZES.map(
          (size) =>
            `<link rel="apple-touch-icon" sizes="${size}x${size}" href="${base}favicon/PRODUCTION/apple-icon-${size}x${size}.png" />`,
        );
        const isInMap = addToImportMap(bundle, Object.fromEntries(entries));
        const importMap = isInMap
          ? ''
          : `<script type="importmap">${JSON.stringify({ imports: Object.fromEntries(entries) })}</script>`;
        const files = bundle ? earlyFiles(bundle, base) : {};
        const early = bundle ? await earlyScript({ files, requests: firstRequests(settings) }) : '';
        // Move the style sheets below the splash screen, so that it appears before they have loaded. The
        // app's script still waits for them.
        const styles = html.match(/<link rel="stylesheet"[^>]*>/g) ?? [];
        const page = styles
          .reduce((page, style) => page.replace(style, ''), runInParts(html))
          .replace('<!-- style sheets -->', styles.join('\n    '))
          .replace('<!-- early script -->', () => `<script>${early}</script>`)
          .replace('%LOGO%', logoUrl())
          .replace('<!-- touch icons -->', touchIcons.join('\n    '))
          .replace('<!-- import map -->', importMap)
          .replace(TAG_OF_SETTING, (tag, name) => (settings[name as keyof Settings] === '' ? '' : tag))
          .replace(/%([A-Z_]+)%/g, (marker, name) => settings[name as keyof Settings] ?? marker);
        return page.replace('%BUILD%', bundle ? buildId(page, bundle) : '');
      },
    },
  };
}
