import type { Feature } from '@/ui/page/Feature';
import texts from './texts';

export default {
  texts,
  rows: [],
  modals: [],
} satisfies Feature;
