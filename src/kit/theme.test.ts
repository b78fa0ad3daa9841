import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

const tokens = readFileSync('src/kit/styles/tokens.css', 'utf8');

function colorOf(name: string): string {
  const value = new RegExp(`--${name}: ([^;]+);`).exec(tokens)?.[1] ?? '';
  const other = /^var\(--(.+)\)$/.exec(value)?.[1];
  return other ? colorOf(other) : value.replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3');
}

function luminance(color: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map((start) => Number.parseInt(color.slice(start, start + 2), 16) / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: string, other: string): number {
  const [light = 0, dark = 0] = [one, other].map((name) => luminance(colorOf(name))).sort((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
}

const hues = ['violet', 'red', 'green', 'yellow'];

it.each([
  ...[...hues, 'blue', 'black', 'gray', 'text-soft', 'text-faint'].flatMap((name) => [
    [name, 'white'],
    [name, 'page'],
  ]),
  ...hues.map((name) => [`${name}-dark`, `${name}-tint`]),
] as [string, string][])('%s is readable on %s', (text, ground) => {
  expect(contrast(text, ground)).toBeGreaterThanOrEqual(4.5);
});

it('uses the app colours in index.html', () => {
  const page = readFileSync('index.html', 'utf8');
  expect(page).toContain(`name="theme-color" content="${colorOf('violet-tint')}"`);
});
