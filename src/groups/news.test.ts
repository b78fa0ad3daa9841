import { autorun } from 'mobx';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { resetSignedInStores } from '@/lib/BaseStore';
import { invalidateGroupLists } from '@/services/groups/groupLists';
import { handleRequestAction } from '@/stores/notifications/handleRequestAction';
import { NotificationType } from '@/stores/notifications/NotificationItem';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { startPush } from '@/stores/push/startPush';
import { MARCO, OLIVIA } from '../../sandbox/seeds/personIds';
import { storyIds } from '../../sandbox/seeds/storyIds';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { extendMembership } from '../../sandbox/world/members';
import { notify } from '../../sandbox/world/notify';
import { FeedStore } from './FeedStore';
import { PostStore } from './PostStore';
import { SharingsStore } from './SharingsStore';

const sandbox = useSandbox();
beforeEach(resetSignedInStores);

it('refreshes the open group for its owner, even if another message arrives at the same time', async () => {
  await sandbox.signIn('owner@mivelo.test');
  await startPush(OLIVIA, () => true);
  await PostStore.open(storyIds.toRemind);
  const hasExpired = () => PostStore.joiners.some(({ id, expired }) => id === MARCO && expired);
  expect(hasExpired()).toBe(true);
  extendMembership(storyIds.toRemind, MARCO);
  notify(OLIVIA, 'Admin\\PaymentReceived', { sharingPostId: storyIds.joined });
  await vi.waitFor(() => expect(hasExpired()).toBe(false));
  expect(PostStore.id).toBe(storyIds.toRemind);
});

it('updates the open group when its invitation is declined elsewhere', async () => {
  await sandbox.signIn('visitor@mivelo.test');
  await Promise.all([PostStore.open(storyIds.invited), NotificationStore.requests.getFirstPage()]);
  const invitation = NotificationStore.requests.data.find(
    ({ type, data }) => type === NotificationType.GROUP_INVITE && data.sharingPostId === storyIds.invited,
  );
  if (!invitation) throw new Error('Nobody is invited');
  expect(PostStore.wasInvited).toBe(true);
  const { id, type, data } = invitation;
  expect(await handleRequestAction({ ...data, id, type, action: 'decline' })).toBe(true);
  await vi.waitFor(() => expect(PostStore.wasInvited).toBe(false));
});

it('updates a request when it is accepted, and keeps it visible while the list reloads', async () => {
  await sandbox.signIn('member@mivelo.test');
  await startPush(MARCO, () => true);
  await SharingsStore.pending.getFirstPage();
  const seenStatuses: string[] = [];
  onTestFinished(
    autorun(() => {
      const request = SharingsStore.pending.data.find(({ details }) => details.id === storyIds.pending);
      seenStatuses.push(request?.userStatus ?? 'gone');
    }),
  );
  const membership = sandbox.state.memberships.find(
    ({ groupId, accountId }) => groupId === storyIds.pending && accountId === MARCO,
  );
  Object.assign(membership ?? {}, { status: 'inside' });
  notify(MARCO, 'Joiner\\SharingRequestAccepted', { sharingPostId: storyIds.pending });
  await vi.waitFor(() => expect(seenStatuses.at(-1)).toBe('accepted'));
  expect(new Set(seenStatuses)).toEqual(new Set(['pending', 'accepted']));
});

it('keeps a visible list of groups until the new one has loaded, and clears the others', async () => {
  await sandbox.signIn('member@mivelo.test');
  const { network, feed } = FeedStore;
  await Promise.all([network.getFirstPage(), feed.getFirstPage()]);
  const lengths: number[] = [];
  onTestFinished(autorun(() => lengths.push(network.length)));
  invalidateGroupLists();
  expect([network.isPending, feed.isIdle, feed.length]).toEqual([true, true, 0]);
  await vi.waitFor(() => expect(network.isSuccess).toBe(true));
  expect(Math.min(...lengths)).toBeGreaterThan(0);
});

it('shows open join requests to the owner, even after many other notifications', async () => {
  await sandbox.signIn('owner@mivelo.test');
  await startPush(OLIVIA, () => true);
  const askForContact = () => notify(OLIVIA, 'NewContactRequest', { userId: MARCO });
  for (let count = 0; count < 12; count += 1) askForContact();
  const isNotified = () => NotificationStore.requestsByPost.has(storyIds.requestsWaiting);
  await PostStore.open(storyIds.requestsWaiting);
  await vi.waitFor(() => expect(isNotified()).toBe(true));

  const { requests } = NotificationStore;
  await vi.waitFor(() => expect(requests.isBlocked).toBe(true));
  const { length } = requests;
  const seenStates = new Set<boolean>();
  onTestFinished(autorun(() => seenStates.add(isNotified())));
  await PostStore.reload();
  await NotificationStore.readAllNotification();
  askForContact();
  await vi.waitFor(() => expect(requests.length).toBe(length + 1));
  expect([...seenStates]).toEqual([true]);
});
