import type { Dictionary } from '@/lib/translation/dictionary';
import start from './start.es';

export default {
  ...start,
  ...import.meta.glob<Dictionary>('./*/es.ts', { base: '../texts', eager: true, import: 'default' }),
};
