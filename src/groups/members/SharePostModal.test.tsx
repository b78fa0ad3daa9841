import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import SharePostModal from './SharePostModal';

const sandbox = useSandbox();
const TOKEN = '/mv-network/network/sharingPost/createInviteLink';

it('lets no owner copy an invitation before it invites, and says when it can’t be had', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  await PostStore.open(storyIds.joined);
  const copied = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  sandbox.fault({ path: TOKEN, delay: 300, status: 503 });
  ModalStore.pending('sharePost');
  render(<SharePostModal />);

  fireEvent.click(await screen.findByRole('button', { name: 'Copy the link' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  const button = await screen.findByRole('button', { name: 'Copy the link' });
  await waitFor(() => expect(button.getAttribute('aria-busy')).toBeNull());
  expect(copied).not.toHaveBeenCalled();
  fireEvent.click(button);
  await waitFor(() => expect(copied).toHaveBeenCalledWith(expect.stringMatching(/token_referrer=\S+/)));
});
