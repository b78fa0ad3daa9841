import { expect, it } from 'vitest';
import { PHONE, useVisit } from './visit';

const visit = useVisit();
const GROUP = '/post/400101';

it('a feature is paid once though the first answer comes too late, and every price follows at once', async () => {
  const { current } = visit;
  await current.page.setViewportSize(PHONE);
  await current.tries('store');
  await current.press(/No More Commissions/);
  await current.press(/For 1 year/);
  await current.press('Buy Now');
  await current.breaks({ path: '/mv-billing/billing/store/buy', delay: 9000 });
  await current.press('Confirm');
  await current.sees(/you pay only once/);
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
