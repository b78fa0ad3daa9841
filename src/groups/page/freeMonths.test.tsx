import { cleanup, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { ToastStore } from '@/stores/ToastStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { offerStoryIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { findAccount, findGroup } from '../../../sandbox/world/find';
import { requestToJoin } from '../../../sandbox/world/requests';
import { PostStore } from '../PostStore';
import PostPage from './PostPage';

const sandbox = useSandbox();
const { notComplete, paused, requestsPending, toRedeem } = offerStoryIds;
const VERA = 200_103;

beforeEach(async () => {
  LanguageStore.init('en');
  await sandbox.signIn('free-months@mivelo.test');
  UserStore.set('user.id', findGroup(paused).ownerId);
});
afterEach(() => {
  cleanup();
  for (const store of [PostStore, NotificationStore, UserStore]) store.reset();
});

it.each([
  ['shows the banner of the requests beside that of the promotion', paused, true],
  ['shows only the promotion if its banner has a button for the requests', requestsPending, false],
])('%s', async (_description, group, isShown) => {
  if (group === paused) requestToJoin(findAccount(VERA), findGroup(group), { relation: 'FAMILY' });
  renderInRouter(`/post/${group}`, <PostPage id={String(group)} />);
  await screen.findByRole('heading', { level: 1 }, { timeout: 4000 });
  await waitFor(() => expect(NotificationStore.requestsByPost.has(group)).toBe(true));
  expect(PostStore.freeMonths).toBeTruthy();
  const isBannerShown = () => Boolean(screen.queryByText('You have pending requests for this group!'));
  await waitFor(() => expect(isBannerShown()).toBe(isShown));
});

it('asks for no more members in a closed group, but keeps an earned month redeemable', async () => {
  const closeGroup = async (group: number) => {
    await PostStore.get(group);
    expect(PostStore.freeMonths).toBeTruthy();
    expect(await PostStore.delete()).toBe(true);
    return PostStore.freeMonths;
  };
  expect(await closeGroup(notComplete)).toBe(false);
  expect(await PostStore.cancelSuspension()).toBe(true);
  expect(PostStore.freeMonths).toBeTruthy();
  expect(await closeGroup(toRedeem)).toMatchObject({ bannerStatus: 'redeem' });
});

it('doesn’t report a free month as redeemed if the group has been excluded from the promotion', async () => {
  await PostStore.get(toRedeem);
  for (const promotion of sandbox.state.freeMonths) promotion.isBanned = promotion.groupId === toRedeem;
  expect(await PostStore.redeemFreeMonth()).toBe(false);
  expect([PostStore.promo.freeMonths?.bannerStatus, ToastStore.hint]).toEqual([
    'banned',
    'Error.F4EPostBanner.redeem',
  ]);
});
