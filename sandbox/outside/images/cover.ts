import { drawn, escaped } from './draw.ts';

const colours = [
  ['#3a1c71', '#d76d77'],
  ['#0f3d5e', '#33a0a0'],
  ['#4b2fbf', '#9d7bff'],
  ['#173f35', '#5fae6e'],
  ['#7a2348', '#f08a5d'],
  ['#22345c', '#5c8fe6'],
  ['#5a3b0c', '#e2a43a'],
  ['#3b3054', '#b26bb2'],
];

/** What stands for a theme. */
const motifs: Record<string, string> = {
  streaming:
    '<rect x="430" y="80" width="240" height="150" rx="14"/><path d="M525 125l50 30-50 30z" fill="currentColor"/>',
  music:
    '<path d="M500 230V90l120-24v130" fill="none" stroke="#fff" stroke-width="14"/><circle cx="482" cy="232" r="26"/><circle cx="602" cy="198" r="26"/>',
  gaming:
    '<rect x="420" y="110" width="230" height="120" rx="60"/><path d="M480 145v50M455 170h50" stroke="currentColor" stroke-width="12"/><circle cx="590" cy="170" r="12" fill="currentColor"/>',
  reading: '<path d="M420 90q60-20 110 10v140q-50-30-110-10zM640 90q-60-20-110 10v140q50-30 110-10z"/>',
  privacy: '<path d="M530 60l90 34v64c0 54-38 84-90 104-52-20-90-50-90-104V94z"/>',
  storage: '<path d="M450 220a46 46 0 0 1 0-92 66 66 0 0 1 126-14 54 54 0 0 1 22 106z"/>',
  productivity:
    '<path d="M440 80h120l50 50v120H440z"/><path d="M470 150h110M470 180h110M470 210h70" stroke="currentColor" stroke-width="8"/>',
};

const themes: Record<string, string> = {
  sport: 'streaming',
  documentary: 'streaming',
  security: 'privacy',
  software: 'productivity',
  education: 'reading',
};

/** Where the shape stands. On a group's card the middle belongs to the photo of who runs it, the foot to the name. */
const places = {
  middle: 'translate(-62px, 45px) scale(.7)',
  side: 'translate(250px, 87px) scale(.46)',
};

/** Narrower pictures lose their sides. */
const NARROW = '(max-aspect-ratio: 4/3)';

interface Cover {
  category?: string | undefined;
  /** Only advertising says its name itself, the app writes all others. */
  title?: string | undefined;
  place?: keyof typeof places;
}

/** A wide picture: a shape that stands for the category. */
export function drawCover(name: string, { category = '', title, place = 'middle' }: Cover): string {
  // Those of one service stand side by side to choose from: each has the next colours.
  const [series = name, number = 0] = name.split(/-(?=\d+$)/);
  const draw = drawn(series);
  const [dark, light] = colours[(draw(colours.length) + Number(number)) % colours.length] as [string, string];
  const motif =
    motifs[themes[category] ?? category] ??
    '<circle cx="500" cy="150" r="80"/><circle cx="590" cy="200" r="54"/>';
  const front = title
    ? `<text x="320" y="200" fill="#fff" font-family="system-ui, sans-serif" font-weight="700" font-size="64" text-anchor="middle">${escaped(title)}</text>`
    : `<g fill="#fff" color="${dark}" opacity=".75" class="shape">${motif}</g>`;
  // Without a size of its own a picture knows how it is cut.
  const size = title ? 'width="1280" height="720"' : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>
<style>.shape { transform: ${places[place]} } @media ${NARROW} { .shape { transform: ${places.middle} } }</style>
<svg width="100%" height="100%" viewBox="0 0 640 360" preserveAspectRatio="xMidYMid slice">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${dark}"/><stop offset="1" stop-color="${light}"/></linearGradient></defs>
<rect width="640" height="360" fill="url(#g)"/>
<circle cx="${60 + draw(120)}" cy="${300 + draw(60)}" r="${90 + draw(60)}" fill="#fff" opacity=".07"/>
<circle cx="${500 + draw(120)}" cy="${20 + draw(60)}" r="${70 + draw(60)}" fill="#fff" opacity=".07"/>
${front}
</svg>
</svg>`;
}
