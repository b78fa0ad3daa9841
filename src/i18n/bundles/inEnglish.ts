import type { Dictionary } from '@/lib/translation/dictionary';

/** The texts that some languages leave in English. They lie under every language, so that none needs a second bundle. */
export default import.meta.glob<Dictionary>('./*/inEnglish.ts', {
  base: '../texts',
  eager: true,
  import: 'default',
});
