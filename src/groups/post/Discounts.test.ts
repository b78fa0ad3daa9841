import { expect, it, vi } from 'vitest';
import { UserStore } from '@/stores/UserStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { speedUp } from '../../../sandbox/testing/speedUp';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';

const sandbox = useSandbox();

it('holds nobody up with discounts: the full price counts until they are there', async () => {
  await sandbox.signIn('history@mivelo.test');
  await UserStore.getUserInfo();
  speedUp(100);
  for (const path of ['/mv-retention/retention/tokens/*', '/mv-billing/billing/store/getUserFeatures'])
    sandbox.fault({ path, delay: 25_000, times: 99 });
  await PostStore.get(storyIds.freeSlots);
  await vi.waitFor(() => expect(PostStore.promoTokens).toEqual([]));
  const { priceWithFee } = PostStore.post;
  if (!priceWithFee) throw new Error('The group has a price');
  expect(await PostStore.askTotal(priceWithFee)).toMatchObject(priceWithFee);
  await vi.waitFor(() => expect(PostStore.promoTokens).not.toEqual([]));
});
