import { expect, it } from 'vitest';
import { countries } from './countries';
import { loadItalianPlaces } from './loadItalianPlaces';

it('lists every country once, our first markets first', () => {
  expect(countries.slice(0, 3)).toEqual([
    { input: 'Italia', output: 'ITA' },
    { input: 'España', output: 'ESP' },
    { input: 'Afghanistan', output: 'AFG' },
  ]);
  expect(new Set(countries.map(({ output }) => output)).size).toBe(249);
});

it('knows a municipality with and without its title, and what people call it', async () => {
  const places = new Set(await loadItalianPlaces());
  const named = ["L'Aquila", "Comune di L'Aquila", 'Provincia di Roma', 'Reggio Emilia', 'Mestre', 'Sicilia'];
  expect(named.filter((name) => !places.has(name))).toEqual([]);
  expect([places.has('roma'), places.has('')]).toEqual([false, false]);
  expect(places.size).toBeGreaterThan(13_000);
});
