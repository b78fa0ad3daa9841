import { expect, it } from 'vitest';
import { DESKTOP, PHONE, useVisit } from './visit';

const visit = useVisit();

it.each([
  ['a phone', PHONE, 'network-alone'],
  ['a wide screen', DESKTOP, 'network-wide'],
])('searches once for text typed on %s, and restores it after a reload', async (_case, size, name) => {
  const { current: app } = visit;
  await app.page.setViewportSize(size);
  await app.openCase(name);
  await app.isAt('/v2/');
  const field = app.page.getByRole('searchbox');
  // The home's tour may open at any time.
  const tour = app.page.getByRole('button', { name: 'Continue' });
  await app.page.addLocatorHandler(tour, () => tour.click());
  const queries = new Set<string | null>();
  app.page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.includes('/carousel/') && searchParams.has('q')) queries.add(searchParams.get('q'));
  });
  await field.click();
  await app.page.keyboard.type('netflix di casa', { delay: 60 });
  await app.isAt('/v2/search?q=netflix+di+casa');
  await app.sees('Netflix di casa Rinaldi');
  expect([...queries]).toEqual(['netflix di casa']);

  await app.page.reload();
  await app.sees('Netflix di casa Rinaldi');
  expect(await field.inputValue()).toBe('netflix di casa');
  await app.page.goBack();
  await app.isAt('/v2/');
  // The search field keeps its text until the home has loaded.
  await expect.poll(() => field.inputValue()).toBe('');
});

it('restores the search after a visit to a group', async () => {
  const { current: app } = visit;
  await app.openCase('markup');
  await app.sees('<2>a</2> & <b>');
  await app.open('/v2/search?q=<2>');
  await app.page.getByRole('tab', { name: 'Groups' }).click();
  await app.press('Highest Trust Level');
  await app.page.getByLabel('New Groups').check();
  await app.press('Close');
  const searchPath = '/v2/search/groups?q=%3C2%3E&props=createdAt&direction=desc';
  await app.isAt(searchPath);
  await app.press('<2>a</2> & <b>');
  await app.isAt(/\/post\//);
  await app.page.goBack();
  await app.isAt(searchPath);
  await app.sees('<2>a</2> & <b>');
  await app.sees('New Groups');
});

it('restores the scroll position although new groups were added above', async () => {
  const { current: app } = visit;
  const { page } = app;
  await app.logIn('visitor@mivelo.test');
  await app.isHome();
  const newest = new URLSearchParams({ api: '/carousel/search', props: 'createdAt', direction: 'desc' });
  await app.open(`/v2/search/groups?${newest}`);
  const group = page.getByRole('link', { name: 'NordVPN per viaggiare' });
  while ((await page.evaluate(() => window.scrollY)) < 2500) {
    await page.evaluate(() => window.scrollTo(0, 2500));
    await page.waitForTimeout(100);
  }
  await page.waitForTimeout(500);
  const top = async () => Math.round((await group.boundingBox())?.y ?? 0);
  const [initialTop, scrollPosition] = [await top(), await page.evaluate(() => window.scrollY)];
  await group.click();
  await app.isAt(/\/post\//);
  // The list stays visible until the next page has loaded.
  await group.waitFor({ state: 'hidden' });
  await page.request.post(`${app.address}/_sandbox/api/crowd?size=3`);
  // While the response is delayed, the cached list is shown.
  await app.addFault({ path: '/mv-network/network/carousel/search', delay: 1000, times: 99 });
  await page.goBack();
  await expect.poll(() => page.evaluate(() => window.scrollY)).toBeGreaterThan(scrollPosition + 50);
  await expect.poll(top).toBe(initialTop);
});
