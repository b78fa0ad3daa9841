import { expect, it } from 'vitest';
import { DESKTOP, PHONE, useVisit } from './visit';

const visit = useVisit();

it.each([
  ['a phone', PHONE, 'network-alone'],
  ['a wide screen', DESKTOP, 'network-wide'],
])(
  'what is typed at home on %s arrives whole, is asked for once, and comes back after a reload',
  async (_what, size, name) => {
    const { current: app } = visit;
    await app.page.setViewportSize(size);
    await app.tries(name);
    await app.isAt('/v2/');
    const field = app.page.getByRole('searchbox');
    // The tour of the home comes when it comes.
    const tour = app.page.getByRole('button', { name: 'Continue' });
    await app.page.addLocatorHandler(tour, () => tour.click());
    const asked = new Set<string | null>();
    app.page.on('request', (request) => {
      const { pathname, searchParams } = new URL(request.url());
      if (pathname.includes('/carousel/') && searchParams.has('q')) asked.add(searchParams.get('q'));
    });
    await field.click();
    await app.page.keyboard.type('netflix di casa', { delay: 60 });
    await app.isAt('/v2/search?q=netflix+di+casa');
    await app.sees('Netflix di casa Rinaldi');
    expect([...asked]).toEqual(['netflix di casa']);

    await app.page.reload();
    await app.sees('Netflix di casa Rinaldi');
    expect(await field.inputValue()).toBe('netflix di casa');
    await app.page.goBack();
    await app.isAt('/v2/');
    // The search stays until the home is there.
    await expect.poll(() => field.inputValue()).toBe('');
  },
);

it('who looks into a group finds the search as it was', async () => {
  const { current: app } = visit;
  await app.tries('markup');
  await app.sees('<2>a</2> & <b>');
  await app.open('/v2/search?q=<2>');
  await app.page.getByRole('tab', { name: 'Groups' }).click();
  await app.press('Highest Trust Level');
  await app.page.getByLabel('New Groups').check();
  await app.press('Close');
  const asked = '/v2/search/groups?q=%3C2%3E&props=createdAt&direction=desc';
  await app.isAt(asked);
  await app.press('<2>a</2> & <b>');
  await app.isAt(/\/post\//);
  await app.page.goBack();
  await app.isAt(asked);
  await app.sees('<2>a</2> & <b>');
  await app.sees('New Groups');
});

it('what was in sight stays there on the way back, although new groups have come above it', async () => {
  const { current: app } = visit;
  const { page } = app;
  await app.logIn('visitor@mivelo.test');
  await app.isInside();
  const newest = new URLSearchParams({ api: '/carousel/search', props: 'createdAt', direction: 'desc' });
  await app.open(`/v2/search/groups?${newest}`);
  const group = page.getByRole('link', { name: 'NordVPN per viaggiare' });
  while ((await page.evaluate(() => window.scrollY)) < 2500) {
    await page.evaluate(() => window.scrollTo(0, 2500));
    await page.waitForTimeout(100);
  }
  await page.waitForTimeout(500);
  const top = async () => Math.round((await group.boundingBox())?.y ?? 0);
  const [left, height] = [await top(), await page.evaluate(() => window.scrollY)];
  await group.click();
  await app.isAt(/\/post\//);
  // The list stays on screen until the next page is there.
  await group.waitFor({ state: 'hidden' });
  await page.request.post(`${app.address}/_sandbox/api/crowd?size=3`);
  // The list as it was known shows first.
  await app.breaks({ path: '/mv-network/network/carousel/search', delay: 1000, times: 99 });
  await page.goBack();
  await expect.poll(() => page.evaluate(() => window.scrollY)).toBeGreaterThan(height + 50);
  await expect.poll(top).toBe(left);
});
