/*
 * Looks up the colour and line drawing of an interest and has `drawIcon` make the picture. An
 * unknown name gives undefined, which the image routes turn into a 404.
 */
import type { interestNames } from '../../seeds/personalSettings.ts';
import { drawIcon, iconColours } from './drawIcon.ts';

const { violet, rose, green, amber, blue } = iconColours;

/**
 * The `Record` type demands one entry for each of the `interestNames`, so a new interest fails the
 * type check until it has an icon. Keys must match that list letter for letter, as `healtFitness`
 * does.
 */
const icons: Record<(typeof interestNames)[number], [colour: string, lines: string]> = {
  courses: [violet, '<path d="M9 20l15-7 15 7-15 7zM15 24v8c5 4 13 4 18 0v-8M39 20v10"/>'],
  coworking: [
    green,
    '<rect x="14" y="13" width="20" height="14" rx="2"/><path d="M10 33h28M20 27v6M28 27v6"/>',
  ],
  design: [rose, '<path d="M12 36l3-9 16-16 6 6-16 16zM27 15l6 6"/>'],
  filmSeries: [
    blue,
    '<rect x="11" y="18" width="26" height="18" rx="3"/><path d="M18 11l6 7 6-7M21 23l7 4-7 4z"/>',
  ],
  gaming: [
    violet,
    '<path d="M17 17h14c5 0 7 15 3 16-3 0-4-5-6-5h-8c-2 0-3 5-6 5-4-1-2-16 3-16zM18 20v5M15.5 22.500h5M30 21v.1M32 24v.1"/>',
  ],
  healtFitness: [
    rose,
    '<path d="M24 36C6 25 13 12 20 13c2 0 3 1 4 3 1-2 2-3 4-3 7-1 14 12-4 23zM14 24h6l2-4 4 7 2-3h6"/>',
  ],
  management: [
    amber,
    '<rect x="11" y="18" width="26" height="17" rx="3"/><path d="M19 18v-5h10v5M11 25h26M24 23v4"/>',
  ],
  marketing: [amber, '<path d="M12 21v6h5l14 7V14l-14 7zM17 27l2 9h4l-2-7M35 21c2 2 2 4 0 6"/>'],
  music: [
    rose,
    '<path d="M19 33V15l15-3v18"/><circle cx="15.500" cy="33" r="3.500"/><circle cx="30.500" cy="30" r="3.500"/>',
  ],
  photography: [blue, '<path d="M11 17h6l3-4h8l3 4h6v18H11z"/><circle cx="24" cy="25" r="5"/>'],
  sport: [green, '<path d="M15 17v14M11 20v8M33 17v14M37 20v8M15 24h18"/>'],
  tech: [
    blue,
    '<rect x="16" y="16" width="16" height="16" rx="2"/><path d="M21 16v-5M27 16v-5M21 37v-5M27 37v-5M16 21h-5M16 27h-5M37 21h-5M37 27h-5"/>',
  ],
};

export function drawInterest(name: string): string | undefined {
  // Comparing with the table's own keys means that a name such as "toString" finds nothing, where
  // a direct index would return an inherited function.
  const icon = Object.entries(icons).find(([topic]) => topic === name)?.[1];
  return icon && drawIcon(...icon);
}
