import type { Dictionary } from '@/lib/translation/dictionary';
import start from './start.pt';

export default {
  ...start,
  ...import.meta.glob<Dictionary>('./*/pt.ts', { base: '../texts', eager: true, import: 'default' }),
};
