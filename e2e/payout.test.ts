import { describe, expect, it } from 'vitest';
import { clickAtOnce, DESKTOP, useVisit, Visit } from './visit';

const PAYOUT_PATH = '/mv-financial/financial/v2/payout';
const PAYOUT_STATUS_PATH = '/mv-financial/financial/checkPayoutStatus/*';
const WALLET = '/account/wallet';

async function payouts(app: Visit, email: string): Promise<number> {
  const isNew = ({ at }: { at: string }) => Date.parse(at) > Date.now() - 5 * 60_000;
  return (await app.ledger()).filter(
    (entry) => entry.kind === 'payout' && entry.email === email && isNew(entry),
  ).length;
}

/** Total and withdrawable balance, in cents. */
const balance = async ({ page }: Visit): Promise<number[]> =>
  (await page.locator('.WalletBalance--amount b').allTextContents()).map((text) =>
    Number(text.replace(/\D/g, '')),
  );

describe('On a phone', () => {
  const visit = useVisit();

  it("pays out in five clicks, and doesn't return to the payout on back navigation", async () => {
    const app = visit.current;
    await app.openCase('payout');
    await expect.poll(async () => (await balance(app))[1]).toBeGreaterThan(0);
    const [total = 0, withdrawable = 0] = await balance(app);
    await app.press('TRANSFER');
    await app.press('Continue');
    await app.press(/continue and withdraw/i);
    await app.press(/^withdraw$/i);
    await app.addFault({ path: PAYOUT_PATH, lose: true });
    await app.addFault({ path: PAYOUT_STATUS_PATH, status: 503 });
    await app.press('Confirm');
    await app.sees('Withdrawal successfully executed');
    await app.isAt(WALLET);
    await expect.poll(() => balance(app)).toEqual([total - 200, withdrawable - 200]);
    expect(await payouts(app, 'owner@mivelo.test')).toBe(1);
    await app.page.goBack();
    await expect.poll(() => app.path()).not.toContain('/payout');
  });

  it('pays out once when confirmed in two tabs, reloaded and reopened', async () => {
    const app = visit.current;
    await app.openCase('payout');
    await app.isAt(WALLET);
    const otherTab = new Visit(await app.page.context().newPage(), app.address);
    for (const tab of [app, otherTab]) {
      await tab.open('/payout');
      await tab.page.getByLabel('Sum withdrawn').fill('20');
      await tab.press(/^withdraw$/i);
      await tab.sees('Summary of the money you are withdrawing');
    }
    // No tab learns the result of the payout until the failures end.
    await app.addFault({ path: PAYOUT_PATH, lose: true });
    await app.addFault({ path: PAYOUT_STATUS_PATH, status: 503, times: 99 });
    await clickAtOnce([app, otherTab].map(({ page }) => page.getByRole('button', { name: 'Confirm' })));
    await app.sees('is on its way to your bank');
    await otherTab.sees('is on its way to your bank');
    await app.page.reload();
    await otherTab.open('/account/settings');
    await app.clearFaults();
    const isSuccessShown = ({ page }: Visit) =>
      page.getByText('Withdrawal successfully executed').isVisible();
    await expect
      .poll(async () => (await Promise.all([app, otherTab].map(isSuccessShown))).filter(Boolean).length)
      .toBe(1);
    expect(await payouts(app, 'owner@mivelo.test')).toBe(1);
  });

  it('shows the new balance before a second payout from another device', async () => {
    const app = visit.current;
    const laptop = await app.newProfile(DESKTOP);
    for (const device of [app, laptop]) {
      await device.openCase('payout');
      await device.isAt(WALLET);
      await device.open('/payout');
      await device.press(/^withdraw$/i);
      await device.sees('Summary of the money you are withdrawing');
    }
    await app.press('Confirm');
    await app.isAt(WALLET);
    await laptop.press('Confirm');
    await laptop.sees('has changed meanwhile');
    expect(await payouts(app, 'owner@mivelo.test')).toBe(1);
    await laptop.press('Confirm');
    await expect.poll(() => payouts(app, 'owner@mivelo.test')).toBe(2);
    await laptop.page.context().close();
  });

  it('updates an open payment history when a refund is approved', async () => {
    const app = visit.current;
    await app.openCase('history');
    await app.waitForPush('history@mivelo.test');
    const cancel = app.page.getByRole('button', { name: 'Cancel refund' });
    await cancel.waitFor();
    await app.approveRefunds();
    await cancel.waitFor({ state: 'hidden' });
    await app.sees('Share refunded');
  });

  it('restricts users who have to withdraw to the payout', async () => {
    const app = visit.current;
    await app.openCase('payout-forced');
    await app.press(/ok, i understand/i);
    await app.goTo('/home/full');
    await app.sees('Your account has been limited');
    await app.isAt(WALLET);
    await app.press('TRANSFER');
    await app.isAt('/payout/verification');
    await app.goTo('/payout/nowhere');
    await app.isAt('/payout/verification');
  });

  it('restricts users with missing data to the verification, and returns to the app afterwards', async () => {
    const app = visit.current;
    await app.openCase('payout-missing-data');
    await app.sees('Account incomplete');
    await app.goTo('/account/wallet');
    await app.isAt('/verification/');
    await app.press('VERIFY ACCOUNT');
    await app.press('Modify personal information');
    await app.page.getByLabel('Address', { exact: true }).fill('Via Roma 1');
    await app.page.getByLabel('City').fill('Milano');
    await app.page.getByLabel('Postal code').fill('20100');
    await app.press('Save');
    await expect.poll(() => app.path()).toMatch(/^\/(home|v2)/);
  });
});

describe('On a wide screen', () => {
  const visit = useVisit({ viewport: DESKTOP });

  it('migrates an old account before the payout', async () => {
    const app = visit.current;
    await app.openCase('payout-old-account');
    await app.press('TRANSFER');
    await app.press('REQUEST UPDATE');
    await app.sees('Please wait for the confirmation email');
    await app.isAt(WALLET);
    await app.migrateAccounts();
    await app.press('TRANSFER');
    await app.isAt('/payout/verification');
  });
});
