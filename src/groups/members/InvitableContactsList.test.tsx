import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { observable } from 'mobx';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ToastStore } from '@/stores/ToastStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import { InvitableContactsList } from './InvitableContactsList';

const sandbox = useSandbox();
const INVITE = '/mv-network/network/sharingPost/createSharingInvite';

beforeEach(async () => {
  ToastStore.reset();
  await LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  await PostStore.open(storyIds.requestsWaiting);
});

it.each([
  [{ twice: true }, 1],
  [{ lose: true }, 1],
  [{ status: 409 }, 0],
])('shows whether the contact was invited after %j', async (fault, count) => {
  const invited = observable.set<number>();
  render(<InvitableContactsList query="" invited={invited} />);
  const [send] = await screen.findAllByRole('button', { name: /invite/i });
  sandbox.fault({ path: INVITE, ...fault });
  if (send) fireEvent.click(send);
  await waitFor(() => expect(invited.size || ToastStore.opacity).toBe(1));
  expect([invited.size, ToastStore.opacity]).toEqual([count, 1 - count]);
});
