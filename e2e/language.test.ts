import type { Page } from 'playwright-core';
import { describe, expect, it } from 'vitest';
import { useVisit } from './visit';

/** Names of the loaded text bundles, such as "guest.it". */
const loadedTextBundles = (page: Page) =>
  page.evaluate(() =>
    performance.getEntriesByType('resource').flatMap(({ name }) => /\/texts\/([^-]+)-/.exec(name)?.[1] ?? []),
  );

describe('The language', () => {
  const visit = useVisit({ locale: 'it-IT' });

  it("follows the browser, then the user's settings, then a manual choice, also in micro-frontends", async () => {
    const { current: app } = visit;
    await app.open('/login');
    await app.sees('Password dimenticata?');
    expect(await loadedTextBundles(app.page)).toEqual(['guest.it']);
    await app.page.getByLabel('Email').fill('owner@mivelo.test');
    await app.page.getByLabel('Password', { exact: true }).fill('Mivelo2026');
    await app.press('Accedi');
    await app.isHome();
    await app.open('/account/login-activity');
    await app.sees('Login Activity');
    await app.page.evaluate(() => Object(window).changeAppLocale('es'));
    await app.sees('Inicios de sesión');
    expect(await app.page.getByText('Login Activity').count()).toBe(0);
  });
});
