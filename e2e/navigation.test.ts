import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { DESKTOP, PHONE, useVisit } from './visit';

const linksOf = (page: Page) =>
  page.locator('.Header a').evaluateAll((links) => links.flatMap((link) => link.getAttribute('href') ?? []));

describe('Navigation bars on a wide screen', () => {
  const visit = useVisit({ viewport: DESKTOP });

  it('link only to existing pages, and can be skipped with the keyboard', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.page.getByRole('button', { name: 'Olivia Rinaldi' }).hover();
    const links = await linksOf(app.page);
    expect(links).toContain('/account/wallet');
    for (const link of links.filter((path) => !['/', app.home].includes(path))) {
      await app.open(link);
      await app.page.locator('main:visible').first().waitFor();
      expect(await app.path()).not.toBe(app.home);
    }
    await app.open('/account/login-activity');
    await app.sees("Olivia's tablet");
    await app.page.keyboard.press('Tab');
    await app.page.keyboard.press('Enter');
    expect(await app.page.evaluate(() => document.activeElement?.tagName)).toBe('MAIN');
  });

  it('let the user log out', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.press('Olivia Rinaldi');
    await app.press('Log Out');
    await app.isAt('/login');
  });

  it('track a page view once per page, not per tab', async () => {
    const { current: app } = visit;
    const views: string[] = [];
    app.page.on('console', (message) => {
      if (/^pixel page-view-(network|search) /.test(message.text()))
        views.push(message.text().split(' ')[1] ?? '');
    });
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.page.getByRole('tab', { name: "My Contacts' Groups" }).click();
    await app.isAt('/home/contact');
    await app.goTo('/search');
    await expect.poll(() => views).toContain('page-view-search');
    await app.page.getByRole('searchbox').fill('netflix');
    await app.goTo('/account/wallet');
    await app.sees('Payment history');
    expect(views).toEqual(['page-view-network', 'page-view-search']);
  });
});

describe('Navigation bars on a phone', () => {
  const visit = useVisit({ viewport: PHONE });

  it("aren't above what the focus moves to", async () => {
    const { page, address } = visit.current;
    await page.goto(`${address}/_sandbox/try/owner?on=browser`);
    const button = page.getByRole('button', { name: 'Remove Simone Rizzi' });
    // As browsers do for the Tab key.
    await button.evaluate((element) => element.scrollIntoView({ block: 'nearest' }));
    const bottom = await button.evaluate((element) => element.getBoundingClientRect().bottom);
    const barTop = await page.locator('.ActionBar').evaluate((bar) => bar.getBoundingClientRect().top);
    expect(bottom).toBeLessThan(barTop);
  });

  it("stay mounted between pages, and don't cover the end of a page", async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    const bar = app.page.locator('.Navbar');
    await bar.evaluate((element) => element.classList.add('isFirst'));
    await app.goTo('/account/login-activity');
    await app.sees("Olivia's tablet");
    expect(await bar.getAttribute('class')).toContain('isFirst');
    const [mainBottom, navbarTop] = await app.page.evaluate(() => {
      window.scrollTo(0, document.body.scrollHeight);
      const rectOf = (selector: string) => document.querySelector(selector)?.getBoundingClientRect();
      return [rectOf('main')?.bottom, rectOf('.Navbar')?.top];
    });
    expect(mainBottom).toBeLessThanOrEqual(Math.ceil(navbarTop ?? 0));
  });

  it('move the focus to the new page', async () => {
    const { current: app } = visit;
    await app.openCase('wallet?lang=pt');
    await app.press('Histórico de pagamentos');
    await app.isAt('/payment-history');
    await expect.poll(() => app.page.evaluate(() => document.activeElement?.tagName)).toBe('MAIN');
  });
});
