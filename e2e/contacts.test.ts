import { expect, it } from 'vitest';
import { DESKTOP, useVisit } from './visit';

const visit = useVisit();

it("shows a contact request in the other user's browser at once, and the answer in the first", async () => {
  const { current: sender } = visit;
  const recipient = await sender.newProfile(DESKTOP);
  await recipient.openCase('contacts');
  await recipient.sees('Marco Ferri');
  await recipient.waitForPush('owner@mivelo.test');
  await sender.openCase('profile');
  await sender.press('ADD TO CONTACTS');
  await sender.page.getByRole('checkbox', { name: 'Family' }).click();
  await sender.page.getByRole('dialog').getByRole('button').last().click();
  await sender.sees('REQUEST SENT');

  await recipient.sees('Vera Bassi');
  await sender.waitForPush('visitor@mivelo.test');
  // Clicks on a row that has just appeared are ignored.
  await recipient.page.waitForTimeout(500);
  await recipient.press('Accept Vera Bassi');
  await sender.sees('Current relationship with the user');
});

it('keeps the scroll position of a long list while a profile is open', async () => {
  const { current: app } = visit;
  await fetch(`${app.address}/_sandbox/api/friends`, { method: 'POST' });
  await app.openCase('contacts');
  await app.press('See all');
  await app.isAt('/social/contacts');
  const row = app.page.locator('.UserRow');
  await row.first().waitFor();
  await expect
    .poll(async () => {
      await app.page.mouse.wheel(0, 3000);
      return app.page.evaluate(() => window.scrollY);
    })
    .toBeGreaterThan(9000);
  expect(await row.count()).toBeLessThan(80);
  await app.page.waitForTimeout(500);
  const top = await app.page.evaluate(() => window.scrollY);
  await row
    .nth(Math.floor((await row.count()) / 2))
    .getByRole('button')
    .first()
    .click();
  await app.page.locator('.PublicProfilePage').waitFor();
  await app.page.goBack();
  await expect.poll(() => app.page.evaluate(() => window.scrollY)).toBeGreaterThan(top - 200);
});
