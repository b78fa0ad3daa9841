import { existsSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';
import { LANGUAGES } from '../../src/lib/translation/languages.ts';

const VIRTUAL = '\0texts:';

/**
 * Everything in a folder of texts in one language. What that language leaves in English lies under it, a copy for each
 * language, so that none needs a second file.
 */
const bundle = (folder: string, language: string) => `
export default [
  import.meta.glob('${folder}/*/inEnglish.ts', { eager: true, import: 'default', query: '?${language}' }),
  import.meta.glob('${folder}/*/${language}.ts', { eager: true, import: 'default' }),
];`;

const loader = (folder: string) => `
import { bundleTexts } from '/src/i18n/bundleTexts.ts';
import { textLanguage } from '/src/lib/translation/languages.ts';
const bundles = {
  ${LANGUAGES.map((language) => `${language}: () => import('${folder}/${language}.bundle')`).join(',\n  ')}
};
export default async (language) => bundleTexts(...(await bundles[textLanguage(language)]()).default);`;

type Texts = Record<string, Record<string, unknown>>;

/** Every text of the app, by folder and language. */
async function readAllTexts(): Promise<Texts> {
  const folders = { '/src/i18n/firstTexts': '/src/i18n/firstTexts', '/src/i18n/texts': '/src/*/**/texts' };
  const entries = Object.entries(folders).flatMap(([folder, files]) =>
    LANGUAGES.map((language) => ({ id: `${folder}/${language}`, source: bundle(files, language) })),
  );
  const all = entries.map(({ id }, index) => `export { default as _${index} } from '${id}';`).join('\n');
  const built = await build({
    configFile: false,
    logLevel: 'error',
    resolve: { alias: { '@': `${process.cwd()}/src` } },
    plugins: [
      {
        name: 'all-texts',
        enforce: 'pre',
        resolveId: (id) => (id === 'all' || entries.some((entry) => entry.id === id) ? `\0${id}` : undefined),
        load: (id) => (id === '\0all' ? all : entries.find((entry) => id === `\0${entry.id}`)?.source),
      },
    ],
    build: { ssr: true, write: false, minify: false, rolldownOptions: { input: 'all' } },
  });
  const { code } = (built as Rolldown.RolldownOutput).output[0];
  const texts = await import(`data:text/javascript,${encodeURIComponent(code)}`);
  return Object.fromEntries(entries.map(({ id }, index) => [id, texts[`_${index}`]]));
}

let allTexts: Promise<Texts> | undefined;

/** A bundle as one module: a test that loads hundreds of small files one by one takes seconds. */
async function wholeBundle(folder: string, language: string): Promise<string> {
  allTexts ??= readAllTexts();
  return `export default ${JSON.stringify((await allTexts)[`${folder}/${language}`])};`;
}

/** The name of the file that holds a bundle: "wallet.it". */
export function textsChunkName(id: string | null | undefined): string | undefined {
  const [, folder, isFirst, language] =
    /^\0texts:\/src\/(.+)\/(?:texts|(firstTexts))\/(..)\.bundle$/.exec(id ?? '') ?? [];
  return (
    folder && `${folder.replaceAll('/', '.').replace('i18n', isFirst ? 'start' : 'app.i18n')}.${language}`
  );
}

/**
 * Makes a feature's folder `texts` importable: `import texts from './texts'` gives what loads all its namespaces in
 * one language, as one file. With `everywhere`, the app's own texts hold those of every feature: a unit test shows a
 * screen without the route that brings its texts.
 */
export function featureTexts({ everywhere = false } = {}): Plugin {
  return {
    name: 'mivelo-feature-texts',
    enforce: 'pre',
    resolveId(source, importer) {
      if (source.endsWith('.bundle')) return VIRTUAL + source;
      if (!importer || !/\/(texts|firstTexts)$/.test(source)) return undefined;
      const folder = join(dirname(importer), source);
      return existsSync(folder) ? `${VIRTUAL}/${relative(process.cwd(), folder)}` : undefined;
    },
    load(id) {
      if (!id.startsWith(VIRTUAL)) return undefined;
      const [folder = '', language] = id
        .slice(VIRTUAL.length)
        .replace('.bundle', '')
        .split(/\/(?=..$)/);
      if (!language) return loader(folder);
      const isApps = folder.startsWith('/src/i18n/');
      return everywhere && isApps ? wholeBundle(folder, language) : bundle(folder, language);
    },
  };
}
