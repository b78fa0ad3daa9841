import { drawn } from './draw.ts';

/** Sky, hills and accent. */
const palettes = [
  ['#3a1c71', '#ff9a76', '#5b2a86', '#ffd166'],
  ['#0b4f6c', '#7fd8be', '#146c78', '#ffe29a'],
  ['#43289c', '#c58bff', '#5a39c4', '#ffb4a2'],
  ['#7a2348', '#ffb088', '#96345a', '#ffe5b4'],
  ['#12324f', '#6fb1fc', '#1c4a73', '#ffd6a5'],
  ['#1d5c4a', '#bfe58c', '#2a7560', '#fff3b0'],
] as const;

/** What people do together, drawn 200 wide and high: white, with the accent as the current colour. */
const motifs: Record<string, string> = {
  cooking:
    '<path d="M30 95h140v50a30 30 0 0 1-30 30H60a30 30 0 0 1-30-30z"/><rect x="22" y="78" width="156" height="14" rx="7"/><path d="M6 105h20M174 105h20" stroke="#fff" stroke-width="14" stroke-linecap="round"/><path d="M70 60c-12-14 12-20 0-36M100 60c-12-14 12-20 0-36M130 60c-12-14 12-20 0-36" fill="none" stroke="currentColor" stroke-width="8" stroke-linecap="round"/>',
  guitar:
    '<g transform="rotate(38 100 100)"><rect x="91" y="-8" width="18" height="104"/><rect x="84" y="-26" width="32" height="28" rx="5" fill="currentColor"/><path d="M100 88c30 0 40 16 34 34-3 10-2 14 6 24 18 24 0 56-40 56s-58-32-40-56c8-10 9-14 6-24-6-18 4-34 34-34z"/><circle cx="100" cy="134" r="16" fill="currentColor"/></g>',
  ball: '<circle cx="100" cy="100" r="78"/><path d="M100 66l32 23-12 38H80L68 89z" fill="currentColor"/><path d="M100 66V24M132 89l40-13M120 127l25 34M80 127l-25 34M68 89L28 76" stroke="currentColor" stroke-width="7"/>',
  racket:
    '<g transform="rotate(-35 100 100)"><ellipse cx="100" cy="66" rx="50" ry="62"/><rect x="91" y="124" width="18" height="72" rx="8" fill="currentColor"/><path d="M70 20v92M90 8v116M110 8v116M130 20v92M54 46h92M50 68h100M56 92h88" stroke="currentColor" stroke-width="3"/></g><circle cx="168" cy="150" r="17" fill="currentColor"/>',
  mountain:
    '<path d="M0 176L74 48l38 62 22-32 66 98z"/><path d="M74 48l24 40-14-6-12 14-12-12-12 8z" fill="currentColor"/><circle cx="158" cy="38" r="18" fill="currentColor"/>',
  bike: '<g fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"><circle cx="46" cy="134" r="36"/><circle cx="154" cy="134" r="36"/><path d="M46 134l34-62h56l18 62M80 72l20 62h-54M100 134l36-62-6-22h18"/></g><path d="M64 62h32" stroke="currentColor" stroke-width="12" stroke-linecap="round"/>',
  camera:
    '<path d="M60 48l12-20h56l12 20h32a16 16 0 0 1 16 16v88a16 16 0 0 1-16 16H28a16 16 0 0 1-16-16V64a16 16 0 0 1 16-16z"/><circle cx="100" cy="106" r="38" fill="currentColor"/><circle cx="100" cy="106" r="20"/>',
  microphone:
    '<rect x="70" y="8" width="60" height="104" rx="30"/><path d="M46 88a54 54 0 0 0 108 0M100 142v38M66 186h68" fill="none" stroke="currentColor" stroke-width="12" stroke-linecap="round"/>',
  film: '<rect x="14" y="74" width="172" height="106" rx="10"/><path d="M12 60l166-36 6 26L18 86z" fill="currentColor"/><path d="M86 104l40 24-40 24z" fill="currentColor"/>',
  city: '<path d="M8 184V96h44v88zM60 184V40h48v144zM116 184V74l24-22 24 22v110zM172 184v-66h22v66z"/><path d="M74 62h8v12h-8zM90 62h8v12h-8zM74 90h8v12h-8zM90 90h8v12h-8zM74 118h8v12h-8zM90 118h8v12h-8zM136 92h8v14h-8zM136 122h8v14h-8zM22 114h8v12h-8z" fill="currentColor"/>',
  lotus:
    '<circle cx="100" cy="30" r="22"/><path d="M80 62h40a12 12 0 0 1 12 12l-6 62H74l-6-62a12 12 0 0 1 12-12z"/><path d="M32 164c20-22 44-28 68-28s48 6 68 28" fill="none" stroke="#fff" stroke-width="28" stroke-linecap="round"/><path d="M74 76l-34 62M126 76l34 62" stroke="currentColor" stroke-width="14" stroke-linecap="round"/>',
  talk: '<path d="M20 24h112a16 16 0 0 1 16 16v56a16 16 0 0 1-16 16H72l-32 28v-28H20A16 16 0 0 1 4 96V40a16 16 0 0 1 16-16z"/><path d="M164 76h16a16 16 0 0 1 16 16v52a16 16 0 0 1-16 16h-8v24l-28-24H96a16 16 0 0 1-14-8" fill="none" stroke="currentColor" stroke-width="10" stroke-linejoin="round"/>',
};

/** An upright picture of an activity, such as "cooking-2": each number shows it in another place and light. */
export function drawScene(name: string): string | undefined {
  const motif = motifs[name.replace(/-\d+$/, '')];
  if (!motif) return undefined;
  const draw = drawn(name);
  const [dark, light, hill, accent] = palettes[draw(palettes.length)] as (typeof palettes)[number];
  const size = 1.9 + draw(10) / 20;
  const left = 300 - 100 * size + draw(60) - 30;
  const top = 330 - 100 * size + draw(60) - 30;
  const rise = 560 + draw(50);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="900" height="1200" viewBox="0 0 600 800">
<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${dark}"/><stop offset="1" stop-color="${light}"/></linearGradient></defs>
<rect width="600" height="800" fill="url(#g)"/>
<circle cx="${80 + draw(440)}" cy="${150 + draw(200)}" r="${150 + draw(70)}" fill="${accent}" opacity=".28"/>
<path d="M0 ${rise}q150-${60 + draw(60)} 300 0t300 0v400H0z" fill="${hill}" opacity=".55"/>
<path d="M0 ${rise + 80}q200 ${40 + draw(50)} 360-10t240 10v400H0z" fill="${hill}"/>
<g fill="#fff" color="${accent}" transform="translate(${left} ${top}) scale(${size})">${motif}</g>
</svg>`;
}
