import type { Dictionary } from '@/services/translation/dictionary';
import { byNamespace } from './byNamespace';

/** The texts that some languages leave in English. They lie under every language, so that none needs a second bundle. */
export default byNamespace(
  import.meta.glob<Dictionary>('./*/inEnglish.ts', { base: '../texts', eager: true, import: 'default' }),
);
