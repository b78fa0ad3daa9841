import type { SharingService } from '@/services/groups/catalogue';

/** What new users know best comes first, the rest as the catalogue has it. */
const leading = [
  'disney_plus',
  'nintendo_switch_online',
  'google_play_music',
  'netflix',
  'apple_music',
  'spotify',
  'office_365',
  'xbox_live',
  'tidal',
];

const rank = (tag: string) => (leading.includes(tag) ? leading.indexOf(tag) : leading.length);

export const inOrderOfWelcome = (services: readonly SharingService[]): SharingService[] =>
  services.filter(({ tag }) => tag !== 'custom').sort((left, right) => rank(left.tag) - rank(right.tag));
