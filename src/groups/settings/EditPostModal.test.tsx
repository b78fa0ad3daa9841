import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { OLIVIA } from '../../../sandbox/seeds/personIds';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import EditPostModal from './EditPostModal';

const sandbox = useSandbox();
const NETWORK = '/mv-network/network';

beforeEach(async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  await UserStore.getUserInfo();
  UserStore.set('user.id', OLIVIA);
});
afterEach(() => {
  cleanup();
  for (const store of [PostStore, UserStore, ModalStore, ToastStore]) store.reset();
});

function openSettings() {
  ModalStore.pending('editPost');
  return render(<EditPostModal />);
}

const UPDATE = `${NETWORK}/sharingPost/update`;

/** Presses the button, and closes the settings while they are on their way. */
async function saveAndClose() {
  const settings = openSettings();
  sandbox.fault({ path: UPDATE, delay: 1000 });
  fireEvent.click(screen.getByRole('button', { name: 'CONFIRM' }));
  await waitFor(() => expect(sandbox.requests(UPDATE)).toHaveLength(1));
  ModalStore.idle('editPost');
  settings.unmount();
}

it('stays open when the settings of another group are saved, and says which those were', async () => {
  await PostStore.open(storyIds.unnamed);
  const { title } = PostStore.post;
  await saveAndClose();
  await PostStore.open(storyIds.requestsWaiting);
  openSettings();
  await waitFor(() => expect(ToastStore.hint).toBe('Success.EditPostModal.edit'), { timeout: 3000 });
  expect([ModalStore.isPending('editPost'), ToastStore.about]).toEqual([true, title]);
});

it('takes no change while the one before is on its way, also when it is opened anew', async () => {
  await PostStore.open(storyIds.requestsWaiting);
  await waitFor(() => expect(PostStore.plans).not.toEqual([]));
  await saveAndClose();
  openSettings();
  const fields = [/participants/, /visibility/].map((name) => screen.getByLabelText<HTMLButtonElement>(name));
  expect(fields.map(({ disabled }) => disabled)).toEqual([true, true]);
  fireEvent.click(screen.getByRole('button', { name: 'CONFIRM' }));
  await waitFor(() => expect(ModalStore.isPending('editPost')).toBe(false), { timeout: 3000 });
  expect([sandbox.requests(UPDATE).length, ToastStore.hint]).toEqual([1, 'Success.EditPostModal.edit']);
});

it('sends nothing once the settings are closed while the group is still read', async () => {
  await PostStore.open(storyIds.requestsWaiting);
  const settings = openSettings();
  sandbox.fault({ path: `${NETWORK}/sharingPost/${storyIds.requestsWaiting}`, delay: 300 });
  fireEvent.click(screen.getByRole('button', { name: 'CONFIRM' }));
  await waitFor(() => expect(PostStore.areSettingsSent).toBe(true));
  act(() => ModalStore.idle('editPost'));
  await waitFor(() => expect(PostStore.areSettingsSent).toBe(false));
  settings.unmount();
  expect([sandbox.requests(UPDATE), ToastStore.opacity]).toEqual([[], 0]);
});

it('asks again for the plans, without which the number of slots can’t be changed', async () => {
  sandbox.fault({ path: `${NETWORK}/sharingServices/plans`, status: 503 });
  await PostStore.open(storyIds.requestsWaiting);
  await waitFor(() => expect(sandbox.requests(`${NETWORK}/sharingServices/plans`)[0]?.status).toBe(503));
  openSettings();
  const slots = () => screen.getByLabelText<HTMLInputElement>(/participants/);
  expect(slots().disabled).toBe(true);
  await waitFor(() => expect(slots().disabled).toBe(false));
});

it('takes no slot from who was accepted and has still to pay, and says why', async () => {
  const id = storyIds.requestsWaiting;
  await PostStore.open(id);
  await waitFor(() => expect(PostStore.plans).not.toEqual([]));
  const { totalSlots = 0, freeSlots = 0 } = PostStore.post;
  const asked = sandbox.state.memberships.filter((one) => one.groupId === id && one.status === 'pending');
  for (const one of asked) one.status = 'inside';
  const held = totalSlots - freeSlots + asked.length;
  const choose = (slots: number) => {
    PostStore.set('settings.totalSlots', String(slots));
    return PostStore.edit();
  };
  expect([await choose(held - 1), ToastStore.hint]).toEqual([false, 'Error.EditPostModal.accepted']);
  expect(PostStore.settings.totalSlots).toBe(String(totalSlots));
  expect(await choose(held)).toBe(true);
  expect(PostStore.post.totalSlots).toBe(held);
});
