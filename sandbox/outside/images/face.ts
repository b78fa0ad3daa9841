/*
 * Turns a name into an SVG portrait, with features chosen by a generator that is seeded with that
 * name. The same name gives the same face, so no picture has to be stored. Every choice moves the
 * one generator forward, so adding or swapping a choice in `drawFace` changes the later features
 * of existing faces.
 */
import { seededRandom } from './seededRandom.ts';

/**
 * Ordered from light to dark. `drawFace` uses the index, so an insertion shifts which skins count
 * as dark.
 */
const skins = ['#f6d3bd', '#eebf9f', '#d99e78', '#b87a52', '#8a5638', '#6b402a'];
const hairs = ['#2b1d17', '#4a2f20', '#7a4a28', '#b98246', '#d9b46a', '#8c8c92', '#a5472a'];
const backgrounds = ['#dcd6fb', '#cfe6f7', '#fbdfd0', '#d6efdc', '#fce9b8', '#f7d3e0', '#d9dee8'];
const shirts = ['#6a3ff2', '#2f7f9e', '#e0607e', '#3f8f63', '#f09a3e', '#3b3b4f', '#f4f1ea'];

/** Each style has two paths: the hair behind the head and the hair in front of it. */
const longHair = [
  [
    'M50 92c-8-52 10-74 50-74s58 22 50 74l4 62H46z',
    'M56 88c2-34 20-46 44-46s42 12 44 46c-16-4-34-14-44-30-8 14-24 26-44 30z',
  ],
  [
    'M54 96c-6-50 8-76 46-76s52 26 46 76c-2 14-8 26-14 30H68c-6-4-12-16-14-30z',
    'M57 86c0-30 18-44 43-44s43 14 43 44c-20-2-52-10-66-26-2 12-10 22-20 26z',
  ],
  [
    'M100 2a17 17 0 0 1 0 34 17 17 0 0 1 0-34z',
    'M55 88c-2-36 18-52 45-52s47 16 45 52c-8-18-24-28-45-28S63 70 55 88z',
  ],
];
const shortHair = [
  ['', 'M54 88c-4-40 18-54 46-54s50 14 46 54c-6-16-12-24-20-28-18 6-38 4-52-2-10 6-16 16-20 30z'],
  ['', 'M55 84c-4-34 16-50 47-50 30 0 46 18 43 50-6-14-10-18-16-22H72c-8 4-13 10-17 22z'],
  ['', 'M53 90c-8-38 12-58 42-58 40 0 60 18 52 58-4-14-12-24-26-30-20-2-44 0-54 8-8 6-12 14-14 22z'],
];

/** Generated portrait. The name determines all features. Names that start with "f" get long hair. */
export function drawFace(name: string): string {
  const random = seededRandom(name);
  const pick = <Item>(items: Item[]): Item => items[random(items.length)] as Item;
  const isWoman = name.startsWith('f');
  const skin = pick(skins);
  // The last three skins only get the first two hair colours: '#b87a52' has index 3, which is
  // above 2.
  const hair = pick(skins.indexOf(skin) > 2 ? hairs.slice(0, 2) : hairs);
  const [background, shirt] = [pick(backgrounds), pick(shirts)];
  const [behind, front] = pick(isWoman ? longHair : shortHair) as [string, string];
  // With long hair, `&&` stops before `random(3)`, so the glasses get the number that the beard
  // would have used.
  const hasBeard = !isWoman && random(3) === 0;
  const hasGlasses = random(4) === 0;
  // From 6 to 13. A quadratic curve reaches half its control point, so the mouth dips 3 to 6.5
  // units.
  const smile = 6 + random(8);
  // Later shapes cover earlier ones, so the order runs from the hair behind the head to the
  // glasses.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 200 200">
<rect width="200" height="200" fill="${background}"/>
<path d="${behind}" fill="${hair}"/>
<path d="M22 200c4-38 34-52 78-52s74 14 78 52z" fill="${shirt}"/>
<path d="M82 126h36v28a18 14 0 0 1-36 0z" fill="${skin}"/>
<path d="M82 134c10 10 26 10 36 0v8c-10 8-26 8-36 0z" fill="#000" opacity=".12"/>
<ellipse cx="100" cy="94" rx="41" ry="48" fill="${skin}"/>
${hasBeard ? `<path d="M60 100c2 34 20 44 40 44s38-10 40-44c-8 14-22 16-40 16s-32-2-40-16z" fill="${hair}"/>` : ''}
<path d="${front}" fill="${hair}"/>
<g fill="#2b2233"><circle cx="84" cy="94" r="4"/><circle cx="116" cy="94" r="4"/></g>
<g fill="none" stroke-linecap="round" stroke-width="3.5"><path d="M76 83q8-5 15-1M109 82q7-4 15 1" stroke="${hair}"/>
<path d="M87 117q13 ${smile} 26 0" stroke="#b5434c"/></g>
${hasGlasses ? '<g fill="none" stroke="#33303f" stroke-width="3"><circle cx="84" cy="94" r="12"/><circle cx="116" cy="94" r="12"/><path d="M96 92q4-3 8 0"/></g>' : ''}
</svg>`;
}
