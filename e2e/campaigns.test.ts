import { expect, it } from 'vitest';
import { urlOf } from './engine';
import { DESKTOP, useVisit } from './visit';

const visit = useVisit({ viewport: DESKTOP });

const TRACKING = '/mv-network/network/userTracker/trackLoop';
const ONBOARDING_UPDATE = '/mv-ums/ums/updateOnBoarding';

it('applies the promotion of the landing page to the first group, also after a reload', async () => {
  const app = visit.current;
  const { page } = app;
  await app.openCase('free-forever');
  await app.press('Activate promotion');
  await app.sees('To create a sharing group select a service');
  await page.getByLabel('Choose the service').selectOption('netflix');
  await app.press('Activate promotion');
  await app.isAt('/create/netflix?promo=free_4_ever');
  await page.reload();
  await app.sees('for a limited time we pay your share');

  await page.getByRole('button', { name: 'Plan' }).first().click();
  await page.getByRole('dialog').getByText('Netflix Premium', { exact: true }).click();
  await page.getByLabel('Description').fill('Three of four screens');
  await page.getByRole('checkbox', { name: 'sharing rules' }).check();
  await app.press('Publish the group');
  await page.getByLabel('Email of').fill('agata@films.test');
  await page.getByLabel('Password of').fill('Secret-1');
  await page.getByLabel('Repeat the password').fill('Secret-1');
  await page.getByRole('checkbox', { name: 'credentials' }).check();
  await app.press('Continue');
  await page.getByRole('dialog').getByRole('button', { name: 'Publish the group' }).click();
  await expect.poll(() => app.path()).toMatch(/^\/post\/\d+/);
  await app.open('/promo-history');
  await app.sees('Free for you');
});

it("shows the partner's landing page once, and continues to the requested page when skipped", async () => {
  const app = visit.current;
  await app.openCase('partner-landing');
  await app.isAt('/disney-plus-landing');
  // A slow tracking request doesn't delay the page.
  await app.addFault({ path: '/mv-retention/retention/tracks/actions/click', delay: 20_000 });
  const popupPromise = app.page.waitForEvent('popup');
  await app.press('Start the free trial');
  const partner = await popupPromise;
  await expect.poll(() => urlOf(partner)).toContain('subid2=200171');
  await app.press('Skip this step');
  await app.isAt('/home/full');
  await app.open('/home/full');
  await app.isHome();
});

it('shows the crowdfunding dialog once per user', async () => {
  const app = visit.current;
  await app.openCase('crowdfunding');
  await app.sees('Own part of Mivelo!');
  await app.press('Skip this step');
  await expect.poll(async () => (await app.requests(ONBOARDING_UPDATE)).length).toBe(1);
  await app.reload();
  await app.isHome();
  await app.page.waitForTimeout(3000);
  expect(await app.page.getByText('Own part of Mivelo!').count()).toBe(0);
});

it('shows an active advert among the groups', async () => {
  const app = visit.current;
  await app.openCase('advert-vpn');
  await app.page.reload();
  await app.sees('Get VPN');
});

it('tracks a shared link for the guest who opens it, and again after the log-in', async () => {
  const app = visit.current;
  await app.open('/post/400108?trk=inviter&inviter=7');
  const reports = async () => (await app.requests(TRACKING)).map(({ body }) => body);
  await expect.poll(reports).toHaveLength(1);
  expect((await reports())[0]).toMatchObject({ trackingData: { inviter: ['7'] }, postId: 400_108 });
  await app.submitLogIn('visitor@mivelo.test');
  await expect.poll(reports).toHaveLength(2);
  expect((await reports())[0]).toMatchObject({ identifier: 200_103 });
});
