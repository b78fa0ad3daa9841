import { expect, it } from 'vitest';
import { unsupportedInScript } from './unsupportedInScript';
import { unsupportedInStyles } from './unsupportedInStyles';

it.each([
  ['URL.canParse(link)', 'URL.canParse'],
  ['const { promise } = Promise.withResolvers()', 'Promise.withResolvers'],
  ['people.toSorted()', 'Array.toSorted'],
  ['list.addEventListener("scrollend", rest)', 'scrollend event'],
  ['new window.CompressionStream("gzip")', 'CompressionStream'],
  ['requestIdleCallback(work)', 'requestIdleCallback'],
  ['url.searchParams.size > 0', 'URLSearchParams.size'],
])('rejects a feature that an old browser lacks: %s', (code, name) => {
  expect(unsupportedInScript(code)).toMatchObject([{ name }]);
});

it.each([
  '"canParse" in URL && URL.canParse(link)',
  'typeof requestIdleCallback === "function" ? requestIdleCallback(work) : work()',
  'navigator.share?.(link)',
  'const union = sets.findLast(isFull); union.size',
  'function scheduler() {} scheduler()',
])('accepts features of old browsers, and those checked before use: %s', (code) => {
  expect(unsupportedInScript(code)).toEqual([]);
});

it('checks style sheets, too', () => {
  const names = (css: string) => unsupportedInStyles(css).map(({ name }) => name);
  expect(names('a{color:color-mix(in srgb,red,blue);text-wrap:balance}')).toEqual([
    'color-mix()',
    'text-wrap',
    'text-wrap: balance',
  ]);
  expect(names('@scope (a){b{height:1dvh}}')).toEqual(['dvh', '@scope']);
  expect(names('@media (width>1px){a:hover,b::before{inset:0;color:rgb(0 0 0/5%)}}')).toEqual([]);
});
