import { expect, it } from 'vitest';
import { DESKTOP, useVisit } from './visit';

const visit = useVisit({ viewport: DESKTOP });

it('opens one group after another', async () => {
  const { page, address } = visit.current;
  await page.goto(`${address}/_sandbox/try/free-slots?on=browser`);
  const title = page.getByRole('heading', { level: 1 });
  await title.waitFor();
  await visit.current.open('/home/full');
  const cards = page.getByRole('article').getByRole('link');
  for (const index of [0, 1]) {
    const name = await cards.nth(index).innerText();
    await cards.nth(index).click();
    await expect.poll(() => title.innerText()).toBe(name);
    await visit.current.press('Back');
    await visit.current.isAt('/home/full');
  }
});

it('restores the scroll position after a visit to a group and after a reload', async () => {
  const { page, address } = visit.current;
  await page.request.post(`${address}/_sandbox/api/crowd?size=800`);
  await page.goto(`${address}/_sandbox/try/free-slots?on=browser`);
  await page.getByRole('heading', { level: 1 }).waitFor();
  await page.goto(`${address}/home/full`);
  const cards = page.getByRole('article');
  await cards.first().waitFor();
  // Scroll past the first pages and the initially rendered rows.
  while ((await page.evaluate(() => window.scrollY)) < 6000) {
    await page.mouse.wheel(0, 800);
    await page.waitForTimeout(50);
  }
  const topCard = () =>
    cards.evaluateAll((all) => {
      const card = all.find((one) => one.getBoundingClientRect().top > 100);
      return `${card?.querySelector('.PostCard--title')?.textContent} at ${card?.getBoundingClientRect().top.toFixed()}`;
    });
  // The last wheel event may still scroll the page.
  await page.waitForTimeout(500);
  const initialTopCard = await topCard();

  const index = await cards.evaluateAll((all) =>
    all.findIndex((one) => one.getBoundingClientRect().top > 100),
  );
  await cards.nth(index).getByRole('link').click();
  await visit.current.isAt(/\/post\//);
  // The list stays visible until the next page has loaded.
  await cards.nth(index).waitFor({ state: 'hidden' });
  await page.goBack();
  await expect.poll(topCard).toBe(initialTopCard);
  await visit.current.addFault({ path: '/mv-network/network/carousel/search', delay: 2000, times: 99 });
  await page.reload();
  await expect.poll(topCard).toBe(initialTopCard);
});

it('opens every service on the home, including the last one', async () => {
  const { current: app } = visit;
  await app.openCase('free-slots');
  await app.page.getByRole('heading', { level: 1 }).waitFor();
  await app.open('/home/full');
  const cards = app.page.locator('.ServiceCard');
  await expect.poll(() => cards.count()).toBeGreaterThan(12);
  for (const card of await cards.all()) await card.click({ trial: true, timeout: 5000 });
  const path = await cards.last().getAttribute('href');
  await cards.last().click();
  await app.isAt(path ?? '');
});

it('lets the owner upload a cover photo, which persists', async () => {
  const { current: app } = visit;
  const { page } = app;
  await page.goto(`${app.address}/_sandbox/try/owner?on=browser`);
  await app.press('Group settings');
  const photo = await page.screenshot({ type: 'jpeg' });
  const chooser = page.waitForEvent('filechooser');
  await app.press('Change the cover');
  await (await chooser).setFiles({ name: 'holiday.jpg', mimeType: 'image/jpeg', buffer: photo });
  await page
    .locator('.EditPostModal img[src^="data:image/jpeg"], img.EditPostModal--picture[src^="data:image/jpeg"]')
    .waitFor();
  await app.press(/^confirm$/i);
  await app.sees('The group settings have been changed successfully');
  const source = await page
    .locator('img[src*="uploads/"]')
    .first()
    .evaluate((image: HTMLImageElement) => image.src);
  expect((await page.request.get(source)).headers()['content-type']).toBe('image/jpeg');
});

it("opens a profile with a click on the member's row, except on its buttons", async () => {
  const { current: app } = visit;
  await app.openCase('to-remind');
  await app.press('Remove Marco Ferri');
  await app.press('Go back');
  await app.page.getByRole('listitem').filter({ hasText: 'Share expired on' }).click();
  await app.isAt(/^\/profile\//);
});
