import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const tokens = readFileSync('src/kit/styles/tokens.css', 'utf8');

function colorOf(name: string): string {
  const value = new RegExp(`--${name}: ([^;]+);`).exec(tokens)?.[1] ?? '';
  const referencedName = /^var\(--(.+)\)$/.exec(value)?.[1];
  return referencedName ? colorOf(referencedName) : value.replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3');
}

function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map((start) => Number.parseInt(color.slice(start, start + 2), 16) / 255)
    .map((channel) => (channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(text: string, background: string): number {
  const [light = 0, dark = 0] = [text, background]
    .map((name) => luminance(colorOf(name)))
    .sort((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
}

const hues = ['violet', 'red', 'green', 'yellow'];

it.each([
  ...[...hues, 'blue', 'black', 'gray', 'text-soft', 'text-faint'].flatMap((name) => [
    [name, 'white'],
    [name, 'page'],
  ]),
  ...hues.map((name) => [`${name}-dark`, `${name}-tint`]),
] as [string, string][])('%s is readable on %s', (text, background) => {
  expect(contrast(text, background)).toBeGreaterThanOrEqual(4.5);
});

it('uses the app colours in index.html', () => {
  const page = readFileSync('index.html', 'utf8');
  expect(page).toContain(`name="theme-color" content="${colorOf('violet-tint')}"`);
});
