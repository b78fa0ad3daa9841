import type { Rolldown } from 'vite';
import { LANGUAGES } from '../../src/lib/translation/languages.ts';
import { firstScreens } from './firstScreens.ts';

type Bundle = Rolldown.OutputBundle;

export const isChunk = (file: Bundle[string] | undefined): file is Rolldown.OutputChunk =>
  file?.type === 'chunk';

/** Files of a chunk and its static dependencies, including style sheets. */
function filesOf(bundle: Bundle, chunk: Rolldown.OutputChunk, files = new Set<string>()): Set<string> {
  if (files.has(chunk.fileName)) return files;
  files.add(chunk.fileName);
  for (const style of chunk.viteMetadata?.importedCss ?? []) files.add(style);
  for (const name of chunk.imports) {
    const imported = bundle[name];
    if (isChunk(imported)) filesOf(bundle, imported, files);
  }
  return files;
}

/** Fonts of the first screens. By default, browsers load fonts only when they render the text. */
const fontsOf = (bundle: Bundle): string[] =>
  Object.keys(bundle).filter((file) => /poppins-latin-[56]00-normal.*\.woff2$/.test(file));

/**
 * Files of the first screens that the host page doesn't load by itself. Code is listed under the visitor's
 * name, texts under names such as "user.it", and files for all visitors under "all".
 */
export function earlyFiles(bundle: Bundle, base: string): Record<string, string[]> {
  const chunks = Object.values(bundle).filter(isChunk);
  const chunkOf = (module: string) => {
    const chunk = chunks.find(({ moduleIds }) => moduleIds.some((id) => id.endsWith(`/${module}`)));
    if (!chunk) throw new Error(`${module} is not in the build. Update scripts/build/firstScreens.ts.`);
    return chunk;
  };
  const main = chunks.find(({ isEntry, name }) => isEntry && name === 'index');
  const initialFiles = main ? filesOf(bundle, main) : new Set();
  const additionalFiles = (modules: string[]) => {
    const files = new Set(modules.flatMap((module) => [...filesOf(bundle, chunkOf(module))]));
    return [...files].filter((file) => !initialFiles.has(file)).map((file) => base + file);
  };
  const files: Record<string, string[]> = { all: fontsOf(bundle).map((file) => base + file) };
  for (const [visitor, { code, texts }] of Object.entries(firstScreens)) {
    files[visitor] = additionalFiles(code);
    for (const language of LANGUAGES)
      files[`${visitor}.${language}`] = additionalFiles(texts.map((module) => module.replace('*', language)));
  }
  return files;
}
