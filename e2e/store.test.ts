import { expect, it } from 'vitest';
import { PHONE, useVisit, Visit } from './visit';

const visit = useVisit();
const GROUP = '/post/400101';

async function choose(plan: RegExp) {
  await visit.current.press(/No More Commissions/);
  await visit.current.press(plan);
  await visit.current.press('Buy Now');
}

it('charges a feature once when the first response is lost, and updates all prices at once', async () => {
  const { current: app } = visit;
  await app.page.setViewportSize(PHONE);
  await app.openCase('store');
  await choose(/For 1 year/);
  await app.setPaymentCourse({ waits: 2 });
  // Lose several responses, because browsers retry the request themselves.
  await app.addFault({ path: '/mv-billing/billing/store/buy', lose: true, times: 9 });
  await app.press('Confirm');
  await app.sees(/you pay only once/);
  await app.clearFaults();
  await app.press('Confirm');
  await app.sees('Purchase confirmed!');
  const orders = (await app.ledger()).filter(
    ({ kind, email }) => kind === 'order' && email === 'shopper@mivelo.test',
  );
  expect(orders).toMatchObject([{ amount: { value: 19.99 } }]);

  await app.press('Start sharing');
  await app.isAt('/v2/');
  await app.goTo(GROUP);
  await app.sees('€ 4.99');
});

it('resumes an order after a reload, reports its failure once, and accepts the next payment', async () => {
  const { current: app } = visit;
  await app.page.setViewportSize(PHONE);
  await app.openCase('store');
  const otherTab = new Visit(await app.page.context().newPage(), app.address);
  await app.setPaymentCourse({ waits: 8, refusal: 'card_declined' });
  await choose(/For 1 month/);
  await app.press('Confirm');
  await app.sees('Payment processing...');

  await otherTab.open('/store/NO_FEE/payment/ANNUAL');
  await otherTab.sees('Payment processing...');
  expect(await otherTab.path()).toMatch(/status$/);
  await otherTab.page.close();

  await app.open('/v2/');
  await app.sees(/The payment of No More Commissions failed\s+Error ST1030/);
  await app.goTo('/store/NO_FEE');
  await app.press(/For 1 month/);
  await app.press('Buy Now');
  await app.press('Confirm');
  await app.sees('Purchase confirmed!');
  expect(await app.requests('/mv-billing/billing/store/buy')).toHaveLength(2);
  expect((await app.ledger()).filter(({ kind }) => kind === 'order').at(-1)).toMatchObject({
    email: 'shopper@mivelo.test',
    amount: { value: 2.99 },
  });
});
