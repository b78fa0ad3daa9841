import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import SharePostModal from './SharePostModal';

const sandbox = useSandbox();
const TOKEN_PATH = '/mv-network/network/sharingPost/createInviteLink';

it.each([
  ['an invitation', storyIds.joined, { delay: 300 }, /token_referrer=\S+/],
  [
    'a plain link when there is no token',
    storyIds.requestsWaiting,
    { delay: 300, status: 503, times: 9 },
    /post_title=[^&]+$/,
  ],
])('lets an owner copy %s once the token request has finished', async (_description, group, fault, link) => {
  await LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  await PostStore.open(group);
  const writeText = vi.spyOn(navigator.clipboard, 'writeText').mockClear().mockResolvedValue();
  sandbox.fault({ path: TOKEN_PATH, ...fault });
  ModalStore.pending('sharePost');
  render(<SharePostModal />);

  const button = await screen.findByRole('button', { name: 'Copy the link' });
  fireEvent.click(button);
  await waitFor(() => expect(button.getAttribute('aria-busy')).toBeNull());
  expect(writeText).not.toHaveBeenCalled();
  fireEvent.click(button);
  await waitFor(() => expect(writeText).toHaveBeenCalledWith(expect.stringMatching(link)));
});
