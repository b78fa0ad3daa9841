import { expect, it } from 'vitest';
import { useVisit } from './visit';

const visit = useVisit();

it('opens the network on a phone, and restores its scroll position after a visit to a group', async () => {
  const { current: app } = visit;
  const { page } = app;
  await app.logIn('visitor@mivelo.test');
  await app.isHome();
  const row = page.locator('.CardRow').filter({ hasText: 'Gaming Lovers' });
  while (!(await row.isVisible())) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(100);
  }
  const cards = row.getByRole('article');
  await cards.last().scrollIntoViewIfNeeded();
  const cardPosition = () =>
    cards.last().evaluate((card) => {
      const { x, y } = card.getBoundingClientRect();
      return { x, y };
    });
  /** Returns how far the card has moved. Up to one pixel is fine, because browsers scroll by whole pixels. */
  const distance = async (from: { x: number; y: number }) => {
    const { x, y } = await cardPosition();
    return Math.hypot(x - from.x, y - from.y);
  };
  const settledPosition = async () => {
    let previous: unknown;
    await expect
      .poll(
        async () => {
          // More cards may still be loading after the last one.
          const current = JSON.stringify([await cards.count(), await cardPosition()]);
          const isSettled = current === previous;
          previous = current;
          return isSettled;
        },
        { interval: 1000 },
      )
      .toBe(true);
    return cardPosition();
  };
  const initialPosition = await settledPosition();
  await cards.last().locator('.UserAvatar').click();
  await page.getByRole('dialog', { name: 'Trust Level:' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  expect(await distance(initialPosition)).toBeLessThanOrEqual(1);
  await cards.last().getByRole('heading').getByRole('link').click();
  await app.isAt(/\/post\//);
  await page.getByRole('heading', { level: 1 }).waitFor();
  await page.goBack();
  await app.isAt('/v2/');
  await expect.poll(() => distance(initialPosition)).toBeLessThanOrEqual(1);

  const seeAllLink = page.getByRole('link', { name: 'See all' }).last();
  await seeAllLink.scrollIntoViewIfNeeded();
  const positionBefore = await settledPosition();
  await seeAllLink.click();
  await app.isAt(/\/search\/groups/);
  await page.getByRole('heading', { level: 1, name: /Lovers/ }).waitFor();
  await page.goBack();
  await app.isAt('/v2/');
  await expect.poll(() => distance(positionBefore)).toBeLessThanOrEqual(1);
});

it('hides a row that fails to load, and shows the others', async () => {
  const { current: app } = visit;
  await app.logIn('visitor@mivelo.test');
  await app.isHome();
  await app.addFault({ path: '/mv-network/network/carousel/byServiceLikes', status: 500, times: 9 });
  await app.addFault({ path: '/mv-ums/ums/getServicesLikes', status: 500, times: 9 });
  await app.page.reload();
  await app.sees('New Groups');
  await app.sees('Spotify');
  expect(await app.page.getByText('With similar interests').count()).toBe(0);
});
