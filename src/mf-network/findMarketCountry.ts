import { withQuery } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { settings } from '@/services/settings';

/** Countries whose groups guests can see. */
const ACCEPTED_MARKET_COUNTRIES = ['IT', 'ES', 'GB', 'US'] as const;

export type MarketCountry = (typeof ACCEPTED_MARKET_COUNTRIES)[number];

const languageToMarketCountry: Record<string, MarketCountry | undefined> = {
  it: 'IT',
  en: 'GB',
  es: 'ES',
  ca: 'ES',
};

/** Maximum duration of the geolocation, in ms. Guests see no groups until their country is known. */
const TIMEOUT_MS = 8000;

const toMarketCountry = (code: string | undefined): MarketCountry | undefined =>
  ACCEPTED_MARKET_COUNTRIES.find((country) => country === code);

/** Geolocates the guest's IP address through an external service. */
async function lookUpCountry(): Promise<MarketCountry | undefined> {
  const { IP_COUNTRY_SERVICE, IP_COUNTRY_TOKEN } = settings;
  if (!IP_COUNTRY_SERVICE || !IP_COUNTRY_TOKEN) return undefined;
  const response = await fetch(withQuery(`${IP_COUNTRY_SERVICE}country`, { token: IP_COUNTRY_TOKEN }));
  return toMarketCountry((await response.text()).trim());
}

function countryOfBrowser({ languages, language }: Navigator): MarketCountry | undefined {
  const codes = (languages?.length ? languages : [language]).map((code) => code.split('-'));
  const regions = codes.map(([, region]) => toMarketCountry(region?.toUpperCase()));
  return [...regions, ...codes.map(([code = '']) => languageToMarketCountry[code])].find(Boolean);
}

/** Country whose groups a guest sees: by IP address, by browser language, or else GB. */
export async function findMarketCountry(): Promise<MarketCountry> {
  const country = await withTimeout(
    lookUpCountry().catch(() => undefined),
    TIMEOUT_MS,
  );
  return country ?? countryOfBrowser(navigator) ?? 'GB';
}
