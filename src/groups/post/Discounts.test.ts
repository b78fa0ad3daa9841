import { expect, it, vi } from 'vitest';
import { UserStore } from '@/stores/UserStore';
import { moneyStoryIds, storyIds } from '../../../sandbox/seeds/storyIds';
import { speedUp } from '../../../sandbox/testing/speedUp';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';

const sandbox = useSandbox();

it('charges the full price while the discounts are slow to load', async () => {
  await sandbox.signIn('history@mivelo.test');
  await UserStore.getUserInfo();
  speedUp(100);
  for (const path of ['/mv-retention/retention/tokens/*', '/mv-billing/billing/store/getUserFeatures'])
    sandbox.fault({ path, delay: 25_000, times: 99 });
  await PostStore.get(storyIds.freeSlots);
  await vi.waitFor(() => expect(PostStore.promoTokens).toEqual([]));
  const { priceWithFee } = PostStore.post;
  if (!priceWithFee) throw new Error('The group has a price');
  expect(await PostStore.fetchTotal(priceWithFee)).toMatchObject(priceWithFee);
  await vi.waitFor(() => expect(PostStore.promoTokens).not.toEqual([]));
});

it('waits for slow discounts if the agreed price includes them', async () => {
  await sandbox.signIn('coupons@mivelo.test');
  await UserStore.getUserInfo();
  await PostStore.open(moneyStoryIds.discountOnPrice);
  await vi.waitFor(() => expect(PostStore.promoTokens).toHaveLength(1));
  const { priceWithFee } = PostStore.post;
  const agreedTotal = await PostStore.fetchTotal({ value: 0, currency: 'EUR' });
  expect(agreedTotal.value).toBeLessThan(Number(priceWithFee?.value));
  speedUp(100);
  sandbox.fault({ path: '/mv-retention/retention/tokens/*', delay: 20_000, times: 9 });
  expect(await PostStore.fetchTotal(agreedTotal)).toEqual(agreedTotal);
});
