import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Money } from '@/lib/Money';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { readOwnPosts } from '@/services/groups/readPosts';
import { UserStore } from '@/stores/UserStore';
import { priceShare, totalOf } from '../../../sandbox/money/sharePrice';
import { newPromoToken } from '../../../sandbox/seeds/newPromoToken';
import { MARCO } from '../../../sandbox/seeds/personIds';
import type { PromoToken } from '../../../sandbox/seeds/promotions';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { userGroupCard } from '../../../sandbox/shapes/groupCard';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { findAccount, findGroup } from '../../../sandbox/world/find';
import { PostStore } from '../PostStore';
import { usePricedPost } from './usePricedPost';

const sandbox = useSandbox();
const euros = (value: number) => new Money(value, 'EUR');
const slots = { freeSlots: 1, totalSlots: 3 };

it.each<[MembershipStatus, number, string?]>([
  ['visitor', 3],
  ['pending', 3],
  ['pending', 5, '2026-03-10'],
  ['joiner', 5],
  ['ended', 5],
])('deducts a discount for the first share until it is paid ("%s": € %d)', (status, total, paidAt) => {
  const discount = { discountOn: 'AMOUNT', discountFor: 'FIRST_PAYMENT', frequency: 'ALL' } as const;
  UserStore.set('user.promoToUseForFirstPayment', [
    { active: true, promoTag: 'first', amount: euros(2), ...discount },
  ]);
  const details = { id: 1, title: 'Netflix', frequency: 'monthly', price: euros(5), fee: euros(1) } as const;
  const admin = { id: 2, name: 'Ada', surname: '' };
  const post = {
    details: { ...details, ...slots },
    admin,
    me: { status, ...(paidAt && { lastPayment: paidAt }) },
  };
  const { result } = renderHook(() => usePricedPost(post));
  expect(result.current.discountedPrice.value).toBe(total);
});

const secondGroup = { promoTag: 'cross_selling_promo_joiner', frequency: 'MONTHLY' } as const;

it.each<[string, Partial<PromoToken>[]]>([
  ['for first payments', [{}]],
  ['for renewals', [{ discountFor: 'RENEW' }]],
  ['for a second group, before one for all payments', [secondGroup, { discountFor: 'ALL' }]],
  ['for yearly groups, before one on the fee', [{ frequency: 'ANNUAL' }, { discountOn: 'FEE' }]],
])('shows the price that is paid with a discount %s', async (_discount, discounts) => {
  const marco = findAccount(MARCO);
  sandbox.state.promoTokens = discounts.map((discount, userPromotionId) =>
    newPromoToken({ accountId: MARCO, userPromotionId, promoTag: 'x', amount: euros(0.5), ...discount }),
  );
  await sandbox.signIn(marco.email);
  await UserStore.getUserInfo();
  await UserStore.getDiscounts();
  const { freeSlots: visited, toPay, joined, left, private: yearly } = storyIds;
  for (const id of [visited, toPay, joined, left, yearly]) {
    const group = findGroup(id);
    const [post] = readOwnPosts([userGroupCard(group, marco)]);
    if (!post) throw new Error('The group is listed');
    const { result } = renderHook(() => usePricedPost(post));
    await PostStore.open(id);
    const paid = totalOf(priceShare(marco, group)) / 100;
    const checkout = await PostStore.fetchTotal(euros(0));
    expect([result.current.discountedPrice.value, checkout.value], group.title).toEqual([paid, paid]);
  }
});
