import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { OLIVIA, storyIds } from '../../../sandbox/seeds/groupStories';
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

it('stays open when the settings of another group are saved', async () => {
  await PostStore.open(storyIds.unnamed);
  const first = openSettings();
  sandbox.fault({ path: `${NETWORK}/sharingPost/update`, delay: 1000 });
  fireEvent.click(screen.getByRole('button', { name: 'CONFIRM' }));
  await waitFor(() => expect(sandbox.requests(`${NETWORK}/sharingPost/update`)).toHaveLength(1));

  ModalStore.idle('editPost');
  first.unmount();
  await PostStore.open(storyIds.requestsWaiting);
  openSettings();
  await new Promise((done) => setTimeout(done, 2000));
  expect(sandbox.requests(`${NETWORK}/sharingPost/update`)[0]?.status).toBe(200);
  expect([ModalStore.isPending('editPost'), ToastStore.opacity]).toEqual([true, 0]);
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
