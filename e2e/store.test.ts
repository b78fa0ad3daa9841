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
  const { current } = visit;
  await current.page.setViewportSize(PHONE);
  await current.openCase('store');
  await choose(/For 1 year/);
  await current.setPaymentCourse({ waits: 2 });
  // Lose several responses, because browsers retry the request themselves.
  await current.addFault({ path: '/mv-billing/billing/store/buy', lose: true, times: 9 });
  await current.press('Confirm');
  await current.sees(/you pay only once/);
  await current.clearFaults();
  await current.press('Confirm');
  await current.sees('Purchase confirmed!');
  const orders = (await current.ledger()).filter(
    ({ kind, email }) => kind === 'order' && email === 'shopper@mivelo.test',
  );
  expect(orders).toMatchObject([{ amount: { value: 19.99 } }]);

  await current.press('Start sharing');
  await current.isAt('/v2/');
  await current.goTo(GROUP);
  await current.sees('€ 4.99');
});

it('resumes an order after a reload, reports its failure once, and accepts the next payment', async () => {
  const { current } = visit;
  await current.page.setViewportSize(PHONE);
  await current.openCase('store');
  const other = new Visit(await current.page.context().newPage(), current.address);
  await current.setPaymentCourse({ waits: 8, refusal: 'card_declined' });
  await choose(/For 1 month/);
  await current.press('Confirm');
  await current.sees('Payment processing...');

  await other.open('/store/NO_FEE/payment/ANNUAL');
  await other.sees('Payment processing...');
  expect(await other.path()).toMatch(/status$/);
  await other.page.close();

  await current.open('/v2/');
  await current.sees(/The payment of No More Commissions failed\s+Error ST1030/);
  await current.goTo('/store/NO_FEE');
  await current.press(/For 1 month/);
  await current.press('Buy Now');
  await current.press('Confirm');
  await current.sees('Purchase confirmed!');
  expect(await current.requests('/mv-billing/billing/store/buy')).toHaveLength(2);
  expect((await current.ledger()).filter(({ kind }) => kind === 'order').at(-1)).toMatchObject({
    email: 'shopper@mivelo.test',
    amount: { value: 2.99 },
  });
});
