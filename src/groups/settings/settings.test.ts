import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { OLIVIA } from '../../../sandbox/seeds/personIds';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import { closeGroup } from './closeGroup';

const sandbox = useSandbox();

beforeEach(async () => {
  LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  UserStore.set('user.id', OLIVIA);
  await PostStore.get(storyIds.joined);
});
afterEach(() => {
  for (const store of [PostStore, ModalStore, ToastStore, UserStore]) store.reset();
});

/** Makes all further reloads of the group fail. */
const failReloads = () =>
  sandbox.fault({ path: `/mv-network/network/sharingPost/${storyIds.joined}`, status: 503, times: 20 });

const refuseWith = (message: string) =>
  sandbox.fault({ path: '/mv-network/network/sharingPost/update', status: 400, body: { message } });

it('shows the changed settings even if the group can’t be reloaded', async () => {
  const { post, settings } = PostStore;
  const { freeSlots = 0, totalSlots = 0 } = post;
  PostStore.set('settings', { ...settings, totalSlots: String(totalSlots - 1), isPublic: false });
  const saving = PostStore.edit();
  await vi.waitFor(() => expect(sandbox.requests('/mv-network/network/sharingPost/update')).toHaveLength(1));
  failReloads();
  expect(await saving).toBe(true);
  const expectedDetails = { totalSlots: totalSlots - 1, freeSlots: freeSlots - 1, isPublic: false };
  expect(PostStore.post).toMatchObject(expectedDetails);
});

it('shows why the visibility can’t be changed, and keeps the selection', async () => {
  refuseWith('VISIBILITY_NOT_UPDATABLE');
  PostStore.set('settings.isPublic', false);
  expect(await PostStore.edit()).toBe(false);
  expect([ToastStore.hint, PostStore.settings.isPublic]).toEqual([
    'Error.CreateStore.publish.visibilityNotUpdatable',
    false,
  ]);
  expect(await PostStore.edit()).toBe(true);
});

it('shows why the number of slots can’t be reduced, and resets it', async () => {
  const { totalSlots } = PostStore.settings;
  refuseWith('INVALID_SLOTS');
  PostStore.set('settings.totalSlots', '3');
  PostStore.set('settings.isPublic', false);
  expect(await PostStore.edit()).toBe(false);
  expect(ToastStore.hint).toBe('Error.EditPostModal.accepted');
  expect(PostStore.settings).toMatchObject({ totalSlots, isPublic: false });
});

it('asks for a different confirmation if members have paid', async () => {
  closeGroup();
  expect(ModalStore.dialog.radix).toBe('DeletePostDialog.full');
  PostStore.set('joiners', PostStore.joiners.slice(0, 1));
  closeGroup();
  expect(ModalStore.dialog.radix).toBe('DeletePostDialog.empty');
});

it('closes the group for which the dialog was opened, even if another one is open', async () => {
  closeGroup();
  const { onPress } = ModalStore.dialog;
  await PostStore.open(storyIds.requestsWaiting);
  await onPress();
  const closingRequests = sandbox.requests('/mv-network/network/sharingPost/suspendPost');
  expect([closingRequests.map(({ body }) => body), PostStore.isClosed]).toEqual([[storyIds.joined], false]);
});

it('closes a group even if it can’t be reloaded', async () => {
  closeGroup();
  failReloads();
  await ModalStore.dialog.onPress();
  expect(sandbox.requests('/mv-network/network/sharingPost/suspendPost')).toHaveLength(1);
});

it('counts as saved if only the response was lost, also for a group without a description', async () => {
  const group = sandbox.state.groups.find(({ id }) => id === storyIds.joined);
  Object.assign(group ?? {}, { description: null });
  await PostStore.get(storyIds.joined);
  PostStore.set('settings.isPublic', false);
  sandbox.fault({ path: '/mv-network/network/sharingPost/update', lose: true });
  expect(await PostStore.edit()).toBe(true);
});
