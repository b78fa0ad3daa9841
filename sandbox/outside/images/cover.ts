import { brightGradient } from './brightGradient.ts';
import { type Drawing, drawings } from './drawings.ts';
import { seededRandom } from './seededRandom.ts';
import { serviceStyleOf } from './serviceStyles.ts';

/** Background patterns that distinguish the covers of one service: white shapes on 640 × 360. */
const patterns = [
  '<circle cx="90" cy="330" r="190"/><circle cx="560" cy="20" r="150"/>',
  '<path d="M0 300q80-70 160 0t160 0 160 0 160 0v60H0zM0 210q80-70 160 0t160 0 160 0 160 0v60q-80 70-160 0t-160 0-160 0-160 0z"/>',
  '<path d="M320 180L0 60v-60h60zM320 180L200 0h110zM320 180L450 0h110zM320 180L640 70v90zM320 180l320 80v100zM320 180l200 180H400zM320 180l-20 180H190zM320 180L60 360H0v-40zM320 180L0 150v90z"/>',
  '<path d="M-40 360L320 0h90L50 360zM140 360L500 0h90L230 360zM320 360L680 0h90L410 360z"/>',
  '<path d="M0 360L150 120l110 150L400 60l240 300z"/>',
  '<path d="M0 0h160v90H0zM320 0h160v90H320zM160 90h160v90H160zM480 90h160v90H480zM0 180h160v90H0zM320 180h160v90H320zM160 270h160v90H160zM480 270h160v90H480z"/>',
  '<g fill="none" stroke="#fff" stroke-width="30"><circle cx="320" cy="180" r="90"/><circle cx="320" cy="180" r="170"/><circle cx="320" cy="180" r="250"/><circle cx="320" cy="180" r="330"/></g>',
  '<path d="M0 0h640v60q-40 50-80 0-40 50-80 0-40 50-80 0-40 50-80 0-40 50-80 0-40 50-80 0-40 50-80 0-40 50-80 0zM0 360h640v-60q-40-50-80 0-40-50-80 0-40-50-80 0-40-50-80 0-40-50-80 0-40-50-80 0-40-50-80 0-40-50-80 0z"/>',
];

/**
 * Puts the drawing into a corner, next to the owner's photo and above the name. From a height of
 * 130 px, there is a menu in that corner, so the drawing is lower.
 */
const besidePhoto = `.drawing { transform: translate(54%, 6%) scale(.58) }
@media (min-height: 95px) { .drawing { transform: translate(64%, 4%) scale(.39) } }
@media (min-height: 130px) { .drawing { transform: translate(46%, 8%) scale(.56) } }`;

/**
 * WebKit treats an SVG without a size as 2:1 and crops it to its element. This media query detects that, so
 * that the drawing moves into the visible part.
 */
const croppedCondition = '(min-aspect-ratio: 39/20) and (max-aspect-ratio: 41/20)';
const besidePhotoCropped = `@media ${croppedCondition} and (max-height: 80px) { .drawing { transform: translate(15%, 15%) scale(.7) } }
@media ${croppedCondition} and (min-height: 95px) { .drawing { transform: translate(65%, 4%) scale(.36) } }
@media ${croppedCondition} and (min-height: 170px) { .drawing { transform: translate(57%, 17%) scale(.34) } }`;

/**
 * Tile of a service. From a height of 76 px, it has a name and a bright background. The name is at the
 * bottom, below the whole drawing. From 100 px, the name is in the middle, and the edge cuts off the drawing
 * below it.
 * Positions are relative to the centre, which is visible in every browser.
 */
const tile = `.drawing { transform: translate(12%, 12%) scale(.76) }
.bright { display: none }
@media (min-height: 76px) {
  .bright { display: inline }
  .drawing { transform-origin: 50% 0; transform: translate(0, 4px) scale(.42) }
}
@media (min-height: 100px) { .drawing { transform-origin: 50% 100%; transform: translate(55px, 26%) scale(.64) rotate(-6deg) } }
@media (min-height: 100px) and (min-width: 250px) { .drawing { transform: translate(95px, 26%) scale(.64) rotate(-6deg) } }`;

/** Positions in which no name, photo or button covers the drawing. */
const positions = {
  cover: `${besidePhoto}
@media (max-aspect-ratio: 8/5) { .drawing { transform: translate(15%, 15%) scale(.7) } }
${besidePhotoCropped}`,
  scene: `${besidePhoto}
@media (max-aspect-ratio: 8/5) { .drawing { transform: translate(17%, 8%) scale(.66) } }
${besidePhotoCropped}
@media ${croppedCondition} and (min-height: 190px) { .drawing { transform: translate(23%, 16%) scale(.54) } }`,
  tile,
};

/** Drawing whose position adapts to the size of the image, by media queries. */
export const drawingAt = (drawing: Drawing, position: keyof typeof positions, accent: string, ink: string) =>
  `<style>${positions[position]}</style>
<g class="drawing" fill="#fff" color="${accent}" style="--ink: ${ink}"><svg viewBox="0 0 200 200" overflow="visible">${drawings[drawing]}</svg></g>`;

/** SVG that fills its element at any aspect ratio. */
const fullSizeSvg = (background: string, pattern: string, foreground: string, size = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" ${size}>
<rect width="100%" height="100%" fill="${background}"/>
<svg width="100%" height="100%" viewBox="0 0 640 360" preserveAspectRatio="xMidYMid slice" fill="#fff" fill-opacity=".1" stroke-opacity=".1">${pattern}</svg>
${foreground}
</svg>`;

/** Image of a service, such as "netflix", or one of its covers, such as "netflix-2". */
export function drawCover(name: string, format: 'cover' | 'tile', category?: string): string {
  const [tag = name, coverNumber = 0] = name.split(/-(?=\d+$)/);
  const [drawing, background, accent] = serviceStyleOf(tag, category);
  const pattern = patterns[Number(coverNumber) % patterns.length] as string;
  const foreground = drawingAt(drawing, format, accent, background);
  return fullSizeSvg(
    background,
    pattern,
    format === 'tile' ? brightGradient(background) + foreground : foreground,
  );
}

/** Banner for a service, such as "disney_plus-mobile". */
export function drawBanner(name: string): string {
  const [drawing, background, accent] = serviceStyleOf(name.replace(/-.*/, ''));
  const pattern = patterns[seededRandom(name)(patterns.length)] as string;
  return fullSizeSvg(
    background,
    pattern,
    `<svg viewBox="0 0 640 360"><g transform="translate(240 66) scale(.8)" fill="#fff" color="${accent}" style="--ink: ${background}">${drawings[drawing]}</g></svg>`,
    'width="1280" height="720"',
  );
}
