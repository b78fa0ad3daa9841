import type { Dictionary } from '@/lib/translation/dictionary';
import start from './start.en';

export default {
  ...start,
  ...import.meta.glob<Dictionary>('./*/en.ts', { base: '../texts', eager: true, import: 'default' }),
};
