import { beforeEach, expect, it } from 'vitest';
import { PostStore } from '@/groups/PostStore';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { inDays } from '../../../sandbox/seeds/time';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { getAutoPromo } from './getAutoPromo';

const sandbox = useSandbox();
const MEMBER = 200_102;

/** Sets up a membership whose first month Mivelo pays. */
async function arrange(daysLeft: number, active = true) {
  const membership = sandbox.state.memberships.find(
    ({ accountId, groupId }) => accountId === MEMBER && groupId === storyIds.joined,
  );
  Object.assign(membership ?? {}, { joinedAt: inDays(daysLeft - 30), expiresAt: inDays(daysLeft) });
  const details = { postId: storyIds.joined, postTitle: 'Netflix', renewDay: inDays(daysLeft).slice(0, 10) };
  sandbox.state.userPromotions[MEMBER] = { auto_promo: { active, details } };
  await sandbox.signIn('member@mivelo.test');
}

beforeEach(() => {
  UserStore.reset();
  ModalStore.reset();
});

it.each([
  ['the user hasn’t seen it yet', 20, {}, 'home'],
  ['it is almost over', 3, { autoPromo: '1' }, 'info'],
  ['there is no saved card', 20, { autoPromo: '1' }, 'card'],
])('opens the right dialog about the free month if %s', async (_, daysLeft, passed, mode) => {
  delete sandbox.state.cards[MEMBER];
  await arrange(daysLeft);
  const account = sandbox.state.accounts.find(({ id }) => id === MEMBER);
  if (account) account.onboarding = passed;
  await UserStore.getUserInfo();
  await UserStore.getOnboarding();
  expect(await getAutoPromo(true)).toBe(mode);
  expect(ModalStore.isPending(mode === 'card' ? 'creditCard' : 'standard')).toBe(true);
  expect(PostStore.isAutoPromo).toBe(true);
});

it('opens nothing without a free month, or if `mayOpen` is false', async () => {
  await arrange(20, false);
  expect(await getAutoPromo(true)).toBeUndefined();
  await arrange(20);
  expect(await getAutoPromo(false)).toBeUndefined();
  expect(ModalStore.isEveryIdle).toBe(true);
});
