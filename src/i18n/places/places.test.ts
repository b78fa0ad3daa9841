import { expect, it } from 'vitest';
import { LanguageStore } from '../LanguageStore';
import codes from './countries';
import { listCountries } from './listCountries';
import { loadItalianPlaces } from './loadItalianPlaces';

it.each([
  ['en', ['Italy', 'Spain', 'Afghanistan', 'Åland Islands'], 'Zimbabwe'],
  ['pt', ['Itália', 'Espanha', 'Afeganistão', 'África do Sul'], 'Zimbabué'],
])(
  'lists every country once in the language on screen (%s), our first markets first',
  async (language, first, last) => {
    await LanguageStore.init(language);
    const countries = listCountries(codes);
    expect(countries.slice(0, 4).map(({ input }) => input)).toEqual(first);
    expect(countries.at(-1)).toEqual({ input: last, output: 'ZWE' });
    expect(new Set(countries.map(({ output }) => output)).size).toBe(249);
    expect(countries.filter(({ input }) => /^[A-Z]{2}$/.test(input))).toEqual([]);
  },
);

it('knows a municipality with and without its title, and what people call it', async () => {
  const places = new Set(await loadItalianPlaces());
  const named = ["L'Aquila", "Comune di L'Aquila", 'Provincia di Roma', 'Reggio Emilia', 'Mestre', 'Sicilia'];
  expect(named.filter((name) => !places.has(name))).toEqual([]);
  expect([places.has('roma'), places.has('')]).toEqual([false, false]);
  expect(places.size).toBeGreaterThan(13_000);
});
