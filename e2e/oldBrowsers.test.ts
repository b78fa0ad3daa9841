import { describe, expect, it } from 'vitest';
import { missingApis, removeApis } from './oldBrowser';
import { DESKTOP, PHONE, useVisit } from './visit';

describe.each([
  ['safari_ios', PHONE],
  ['firefox', DESKTOP],
  ['chrome', PHONE],
] as const)('The oldest supported version of %s', (browser, viewport) => {
  const visit = useVisit({ viewport });

  it('opens the home, a group, the wallet and a search', async () => {
    const { current: app } = visit;
    await app.page.addInitScript(removeApis, missingApis(browser));
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    expect(await app.page.evaluate(() => 'canParse' in URL)).toBe(false);
    await app.page.getByRole('article').getByRole('link').first().click();
    await app.isAt(/\/post\/\d+/);
    await app.page.getByRole('heading', { level: 1 }).waitFor();
    await app.goTo('/account/wallet');
    await app.sees('Payment History');
    await app.open('/v2/search/groups?q=rinaldi');
    await app.sees('Netflix di casa Rinaldi');
    const searches = await app.requests('/mv-network/network/carousel/search');
    expect(searches.map(({ query }) => query.q)).toContain('rinaldi');
  });
});
