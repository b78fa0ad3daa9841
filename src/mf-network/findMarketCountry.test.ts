import { expect, it, vi } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { findMarketCountry } from './findMarketCountry';

const sandbox = useSandbox();
const COUNTRY_PATH = '/_sandbox/outside/ip/country';

it.each([
  ['US', ['it'], 'US'],
  ['FR', ['fr-FR', 'en-US'], 'US'],
  ['it', ['es'], 'ES'],
  ['', ['es-419'], 'ES'],
  ['', ['fr', 'ca'], 'ES'],
  ['', ['pt-BR'], 'GB'],
])(
  'with "%s" from the geolocation service and %s in the browser, guests see %s',
  async (response, languages, country) => {
    sandbox.state.guestCountry = response;
    vi.spyOn(navigator, 'languages', 'get').mockReturnValue(languages);
    expect(await findMarketCountry()).toBe(country);
  },
);

it.each([
  ['fails', { status: 500 }],
  ['is down', { drop: true }],
  ['is slow', { delay: 20_000 }],
])('falls back to the browser language when the service %s', async (_description, fault) => {
  vi.useFakeTimers({ toFake: ['setTimeout'], shouldAdvanceTime: true, advanceTimeDelta: 1000 });
  vi.spyOn(navigator, 'languages', 'get').mockReturnValue(['it-IT']);
  sandbox.fault({ path: COUNTRY_PATH, times: 2, ...fault });
  expect(await findMarketCountry()).toBe('IT');
});
