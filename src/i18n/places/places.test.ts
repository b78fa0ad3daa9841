import { expect, it } from 'vitest';
import { loadCountries } from './loadCountries';
import { loadItalianPlaces } from './loadItalianPlaces';

it('lists every country once, our main markets first', async () => {
  const countries = await loadCountries();
  expect(countries.slice(0, 4)).toEqual([
    { input: 'Italia', output: 'ITA' },
    { input: 'España', output: 'ESP' },
    { input: 'Afghanistan', output: 'AFG' },
    { input: 'Åland Islands', output: 'ALA' },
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
