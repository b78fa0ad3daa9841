import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Money } from '@/lib/Money';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { usePricedPost } from './usePricedPost';

useSandbox();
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
