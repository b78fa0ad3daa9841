import type { Option } from '../optionLists';

/** The 249 countries as the choices of a dropdown. Loaded when a form first needs them. */
export async function loadCountries(): Promise<Option[]> {
  const { default: countries } = await import('./countries');
  return Object.entries(countries).map(([code, name]) => ({ input: name, output: code.toUpperCase() }));
}
