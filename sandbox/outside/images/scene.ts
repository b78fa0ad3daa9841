import { drawingAt } from './cover.ts';
import { isDrawn } from './drawings.ts';
import { seededRandom } from './seededRandom.ts';

/** Colours of a landscape: two for the sky, one for the hills, and an accent. */
const palettes = [
  ['#3a1c71', '#ff9a76', '#5b2a86', '#ffd166'],
  ['#0b4f6c', '#7fd8be', '#146c78', '#ffe29a'],
  ['#43289c', '#c58bff', '#5a39c4', '#ffb4a2'],
  ['#7a2348', '#ffb088', '#96345a', '#ffe5b4'],
  ['#12324f', '#6fb1fc', '#1c4a73', '#ffd6a5'],
  ['#1d5c4a', '#bfe58c', '#2a7560', '#fff3b0'],
] as const;

/** Image of an activity, such as "cooking-2". Each number has its own landscape and colours. */
export function drawScene(name: string): string | undefined {
  const motif = name.replace(/-\d+$/, '');
  if (!isDrawn(motif)) return undefined;
  const random = seededRandom(name);
  const [dark, light, hill, accent] = palettes[random(palettes.length)] as (typeof palettes)[number];
  const hillTop = 560 + random(50);
  return `<svg xmlns="http://www.w3.org/2000/svg">
<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${dark}"/><stop offset="1" stop-color="${light}"/></linearGradient></defs>
<rect width="100%" height="100%" fill="url(#g)"/>
<circle cx="${25 + random(50)}%" cy="${20 + random(25)}%" r="${24 + random(10)}%" fill="${accent}" opacity=".28"/>
<svg width="100%" height="100%" viewBox="0 0 600 800" preserveAspectRatio="none" fill="${hill}">
<path d="M0 ${hillTop}q150-${60 + random(60)} 300 0t300 0v400H0z" opacity=".55"/>
<path d="M0 ${hillTop + 80}q200 ${40 + random(50)} 360-10t240 10v400H0z"/>
</svg>
${drawingAt(motif, 'scene', accent, dark)}
</svg>`;
}
