import { existsSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import type { Plugin } from 'vite';
import { LANGUAGES } from '../../src/lib/translation/languages.ts';

const VIRTUAL_PREFIX = '\0texts:';

const bundleCode = (folder: string, language: string) => `
const files = import.meta.glob(['${folder}/**/${language}.ts', '!/src/mf-*/**'], { eager: true, import: 'default' });
export default Object.values(files);`;

const loaderCode = (folder: string) => `
import { mergeTexts } from '/src/lib/translation/dictionary.ts';
import { textLanguage } from '/src/lib/translation/languages.ts';
const bundles = {
  ${LANGUAGES.map((language) => `${language}: () => import('${folder}/${language}.bundle')`).join(',\n  ')}
};
export default async (language) => mergeTexts(...(await bundles[textLanguage(language)]()).default);`;

/** Chunk name of a text bundle, such as "wallet.it". */
export function textsChunkName(id: string | null | undefined): string | undefined {
  const [, folder, language] = /^\0texts:\/src\/(.+)\/texts\/(..)\.bundle$/.exec(id ?? '') ?? [];
  return folder && `${folder.replaceAll('/', '.')}.${language}`;
}

/**
 * Lets features import their folder `texts`: `import texts from './texts'` returns a function that loads all
 * texts of the folder in one language, as one file. With `everywhere`, the app's own texts include those of
 * all features, because unit tests render screens without the routes that load their texts.
 */
export function featureTexts({ everywhere = false } = {}): Plugin {
  return {
    name: 'mivelo-feature-texts',
    enforce: 'pre',
    resolveId(source, importer) {
      if (source.endsWith('.bundle')) return VIRTUAL_PREFIX + source;
      if (!importer || !/\/(texts|firstTexts)$/.test(source)) return undefined;
      const folder = join(dirname(importer), source);
      return existsSync(folder) ? `${VIRTUAL_PREFIX}/${relative(process.cwd(), folder)}` : undefined;
    },
    load(id) {
      if (!id.startsWith(VIRTUAL_PREFIX)) return undefined;
      const [folder = '', language] = id
        .slice(VIRTUAL_PREFIX.length)
        .replace('.bundle', '')
        .split(/\/(?=..$)/);
      if (!language) return loaderCode(folder);
      const isAppFolder = folder === '/src/i18n/texts';
      return bundleCode(everywhere && isAppFolder ? '/src/**/texts' : folder, language);
    },
  };
}
