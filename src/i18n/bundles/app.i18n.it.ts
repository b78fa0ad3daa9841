import type { Dictionary } from '@/lib/translation/dictionary';
import start from './start.it';

export default {
  ...start,
  ...import.meta.glob<Dictionary>('./*/it.ts', { base: '../texts', eager: true, import: 'default' }),
};
