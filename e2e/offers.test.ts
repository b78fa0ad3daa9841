import { expect, it } from 'vitest';
import { offerStoryIds } from '../sandbox/seeds/storyIds';
import { DESKTOP, useVisit } from './visit';

const visit = useVisit({ viewport: DESKTOP });
const FREE_SLOTS = 400_101;
const { earnsSecond, second } = offerStoryIds;

it('charges €0.99 for a second group if the first is paid before the offer expires', async () => {
  const app = visit.current;
  await app.openCase('second-group');
  const dialog = app.page.getByRole('dialog', { name: /Try other services at/ });
  await dialog.getByText(/within the next 5\sh/).waitFor();
  await app.press(/Get a month at/i);
  await app.isAt(`/post/${earnsSecond}/payment`);
  await app.press(/^pay/i);
  await app.sees('You are in!');

  await app.open(`/post/${second}`);
  await app.press('Go to payment');
  await app.page.getByRole('checkbox', { name: 'Family' }).check();
  await app.page.getByRole('checkbox', { name: /sharing rules/ }).check();
  await app.press('Continue');
  await app.sees('You are protected');
  await app.press('Continue');
  await app.press('Confirm');
  const notificationDialog = app.page.getByRole('dialog', { name: 'RECEIVE NOTIFICATIONS' });
  await notificationDialog.getByRole('button', { name: 'Close' }).click();
  await app.press('Back to the group');
  await app.press('Go to payment');
  await app.press(/^pay\D+0\.99/i);
  await app.sees('You are in!');
  expect((await app.ledger()).slice(-2)).toMatchObject([
    { groupId: earnsSecond, amount: { value: 3.72 } },
    { groupId: second, amount: { value: 0.99 } },
  ]);
});

it('adds a redeemed free month to the wallet, even if the response is lost', async () => {
  const app = visit.current;
  await app.addFault({ path: '/mv-retention/retention/promo/apply_promo_credit', lose: true });
  await app.openCase('free-redeem');
  await app.press('Obtain your fee');
  await app.sees('successfully redeemed');
  await app.sees('Free for you: the group is full!');
  expect((await app.ledger()).at(-1)).toMatchObject({ kind: 'reward', amount: { value: 8.58 } });
  await app.goTo('/payment-history');
  await app.sees('Promotion received');
});

it('shows a slowly loading banner below the fold at first, and in reserved space after a reload', async () => {
  const app = visit.current;
  await app.logIn('visitor@mivelo.test');
  await app.isHome();
  const banner = app.page.getByText('“Free for you” promotion');
  const tabs = app.page.getByRole('tablist').first();
  const top = async () => (await tabs.boundingBox())?.y;
  await banner.waitFor();
  expect((await banner.boundingBox())?.y).toBeGreaterThan(DESKTOP.height);

  await app.page.reload();
  await tabs.waitFor();
  const topBefore = await top();
  await banner.waitFor();
  expect(await top()).toBe(topBefore);
  expect((await banner.boundingBox())?.y).toBeLessThan(topBefore ?? 0);
});

it('removes the banner of a discount used by a join request, and its reserved height', async () => {
  const app = visit.current;
  await app.openCase('banner-sales');
  await app.sees(/Enjoy your .* discount/);
  const tabs = app.page.getByRole('tablist').first();
  const top = async () => (await tabs.boundingBox())?.y ?? 0;
  const initialTop = await top();
  await app.goTo(`/post/${FREE_SLOTS}`);
  await app.press('Join the group');
  await app.page.getByRole('checkbox', { name: 'Family' }).check();
  await app.page.getByRole('checkbox', { name: /sharing rules/ }).check();
  await app.press(/send the request/i);
  await app.isAt(`/post/${FREE_SLOTS}/checkout/success`);
  // The home reserves the banner's height until the service reports the discount as used.
  const reservedHeight = () =>
    Object.entries(localStorage).find(([name]) => name.endsWith('room of home (wide)'))?.[1];
  await expect.poll(() => app.page.evaluate(reservedHeight)).toBe('0');
  await app.goTo('/home/full');
  await tabs.waitFor();
  await expect.poll(top).toBeLessThan(initialTop - 50);
  await app.reload();
  await tabs.waitFor();
  await expect.poll(top).toBeLessThan(initialTop - 50);
});
