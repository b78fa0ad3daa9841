import type { SharingService } from '@/services/groups/catalogue';

const leading = ['custom', 'netflix', 'spotify', 'disney_plus', 'disney_plus_annual_preorder'];

const rankOf = ({ tag }: SharingService): number => leading.indexOf(tag) >>> 0;

/** What most people share comes first, the rest as the catalogue has it. */
export const inOrderOfCreation = (services: readonly SharingService[]): SharingService[] =>
  [...services].sort((left, right) => rankOf(left) - rankOf(right));
