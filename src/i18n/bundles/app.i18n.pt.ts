import type { Dictionary } from '@/services/translation/dictionary';
import { byNamespace } from './byNamespace';

export default byNamespace(
  import.meta.glob<Dictionary>('./*/pt.ts', { base: '../texts', eager: true, import: 'default' }),
);
