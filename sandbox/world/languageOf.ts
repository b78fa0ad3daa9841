import type { Account } from '../seeds/accounts.ts';

const countries: Record<string, readonly string[]> = {
  it: ['IT'],
  es: ['ES', 'MX', 'CO', 'PE', 'AR', 'EC', 'CL', 'UY'],
  pt: ['PT', 'BR'],
};

/** What somebody reads. Who has never chosen a language gets that of the country. */
export function languageOf({ lang, marketCountry }: Pick<Account, 'lang' | 'marketCountry'>): string {
  const ofCountry = () => Object.keys(countries).find((one) => countries[one]?.includes(marketCountry));
  return lang ?? ofCountry() ?? 'en';
}
