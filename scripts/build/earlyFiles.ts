import type { Rolldown } from 'vite';
import { LANGUAGES } from '../../src/lib/translation/languages.ts';
import { FIRST_SCREENS } from './chunks.ts';

type Bundle = Rolldown.OutputBundle;

const isChunk = (file: Bundle[string] | undefined): file is Rolldown.OutputChunk => file?.type === 'chunk';

/** A module's chunk with all that it needs. */
function filesOf(bundle: Bundle, chunk: Rolldown.OutputChunk, found = new Set<string>()): Set<string> {
  if (found.has(chunk.fileName)) return found;
  found.add(chunk.fileName);
  for (const style of chunk.viteMetadata?.importedCss ?? []) found.add(style);
  for (const name of chunk.imports) {
    const imported = bundle[name];
    if (isChunk(imported)) filesOf(bundle, imported, found);
  }
  return found;
}

/** The letters of the first screens. Asked for only when they are to be drawn, they would come after the text. */
const fontsOf = (bundle: Bundle): string[] =>
  Object.keys(bundle).filter((file) => /poppins-latin-[56]00-normal.*\.woff2$/.test(file));

/** Names the files of the first screens, for guests, users on either kind of screen and each language, beyond what the host page loads anyway. */
export function earlyFiles(bundle: Bundle): Record<string, string[]> {
  const chunks = Object.values(bundle).filter(isChunk);
  const chunkOf = (module: string) => {
    const chunk = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(`/${module}`));
    if (!chunk) throw new Error(`${module} has no chunk of its own: mend the list of first screens`);
    return chunk;
  };
  const main = chunks.find(({ isEntry, name }) => isEntry && name === 'index');
  const loadedAnyway = main ? filesOf(bundle, main) : new Set();
  const beyond = (modules: string[]) => {
    const files = new Set(modules.flatMap((module) => [...filesOf(bundle, chunkOf(module))]));
    return [...files].filter((file) => !loadedAnyway.has(file)).map((file) => `/${file}`);
  };
  return {
    guest: beyond(FIRST_SCREENS.guest),
    user: beyond(FIRST_SCREENS.user),
    wide: beyond(FIRST_SCREENS.wide),
    phone: beyond(FIRST_SCREENS.phone),
    fonts: fontsOf(bundle).map((file) => `/${file}`),
    ...Object.fromEntries(
      LANGUAGES.map((language) => [language, beyond([`src/i18n/firstTexts/${language}.bundle`])]),
    ),
  };
}
