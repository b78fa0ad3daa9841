import { describe, expect, it } from 'vitest';
import { DESKTOP, useVisit } from './visit';

describe('The settings on a phone', () => {
  const visit = useVisit();

  it('update the name and the language in every bar at once, also in another window', async () => {
    const { current: app } = visit;
    await app.openCase('settings');
    await app.sees('Close Account');
    const otherTab = await app.page.context().newPage();
    await otherTab.goto(`${app.address}/v2/`);
    await otherTab.getByRole('link', { name: 'Vera Bassi' }).waitFor();

    await app.press('Menu');
    await app.press('Profile');
    await app.page.getByLabel('First Name').fill('Vittoria');
    await app.press('Save changes');
    await app.sees(/successfully updated/);
    await otherTab.getByRole('link', { name: 'Vittoria Bassi' }).waitFor();
    await app.press('Network');
    await app.page.getByRole('link', { name: 'Vittoria Bassi' }).waitFor();

    await app.goTo('/account/language');
    await app.page.getByLabel('Italiano').click();
    await app.sees('Profilo aggiornato');
    await app.press('Menù');
    await app.press('Impostazioni');
    await app.press('Sicurezza');
    await app.press('Accessi');
    await app.isAt('/account/login-activity');
    await app.sees('Accessi');
  });
});

describe('The settings on a wide screen', () => {
  const visit = useVisit({ viewport: DESKTOP });

  it('share tabs with wallet and trust, and preview the language before it is saved', async () => {
    const { current: app } = visit;
    await app.openCase('settings');
    await app.page.getByText('Application', { exact: true }).click();
    // The opened section stays open when a tablet is rotated.
    await app.page.setViewportSize({ width: 800, height: 1100 });
    await app.page.getByText('Notifications', { exact: true }).first().waitFor();
    await app.page.setViewportSize(DESKTOP);
    await app.press(/Application language/);
    await app.page.getByRole('option', { name: 'Português' }).click();
    await app.sees('Guardar as alterações');
    expect(await app.requests('/mv-ums/ums/updateSettings')).toEqual([]);
    await app.press('Guardar as alterações');
    await app.page.getByRole('tab', { name: 'Carteira' }).click();
    await app.isAt('/account/wallet');
    await app.page.getByRole('tab', { name: 'Confiança' }).click();
    await app.isAt('/account/trust');
    expect((await app.requests('/mv-ums/ums/updateSettings'))[0]?.body).toMatchObject({
      lang: 'pt',
      email: 1,
    });
  });
});
