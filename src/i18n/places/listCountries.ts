import { LanguageStore } from '../LanguageStore';
import type { Option } from '../optionLists';
import type countryCodes from './countries';
import { countryName } from './countryName';

export type CountryCodes = Partial<typeof countryCodes>;

/** Our first markets. */
const FIRST = ['ITA', 'ESP'];

/** Countries as the choices of a dropdown, by their names in the language on screen. */
export function listCountries(codes: CountryCodes): Option[] {
  const { compare } = new Intl.Collator(LanguageStore.l);
  const all = Object.entries(codes)
    .map(([code, short]) => ({ input: countryName(short), output: code.toUpperCase() }))
    .sort((one, other) => compare(one.input, other.input));
  const isFirst = ({ output }: { output: string }) => FIRST.includes(output);
  return [
    ...FIRST.flatMap((code) => all.filter(({ output }) => output === code)),
    ...all.filter((country) => !isFirst(country)),
  ];
}
