import { expect, it } from 'vitest';
import { countries } from './countries';
import { loadItalianPlaces } from './loadItalianPlaces';

it('lists every country once, main markets first', () => {
  expect(countries.slice(0, 3)).toEqual([
    { input: 'Italia', output: 'ITA' },
    { input: 'España', output: 'ESP' },
    { input: 'Afghanistan', output: 'AFG' },
  ]);
  expect(new Set(countries.map(({ output }) => output)).size).toBe(249);
});

it('contains municipalities with and without their title, and common names', async () => {
  const places = new Set(await loadItalianPlaces());
  const expectedPlaces = [
    "L'Aquila",
    "Comune di L'Aquila",
    'Provincia di Roma',
    'Reggio Emilia',
    'Mestre',
    'Sicilia',
  ];
  expect(expectedPlaces.filter((name) => !places.has(name))).toEqual([]);
  expect([places.has('roma'), places.has('')]).toEqual([false, false]);
  expect(places.size).toBeGreaterThan(13_000);
});
