import { render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { resetSignedInStores } from '@/lib/BaseStore';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { SupportChatWidget } from './SupportChatWidget';

const sandbox = useSandbox();
const INFO = '/mv-notification/notification/getNotificationUserInfo';

beforeEach(async () => {
  resetSignedInStores();
  await sandbox.signIn('member@mivelo.test');
  await UserStore.getUserInfo();
});

it('saves a new conversation, and removes its button when unmounted', async () => {
  await UserStore.getSupportChatConfig();
  const { unmount } = render(<SupportChatWidget />);
  await screen.findByRole('button', { name: 'Support chat' });
  await waitFor(() => expect(sandbox.state.helpDeskIds[200_102]).toBeTruthy());
  unmount();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Support chat' })).toBeNull());
});

it('removes a chat that was still loading when its page was left, and then shows it to who has come back', async () => {
  await UserStore.getSupportChatConfig();
  await UserStore.getNotificationUserInfo();
  const firstVisit = render(<SupportChatWidget />);
  const firstButton = await screen.findByRole('button', { name: 'Support chat' });
  firstVisit.unmount();
  const secondVisit = render(<SupportChatWidget />);
  await waitFor(() => expect(firstButton.isConnected).toBe(false));
  await screen.findByRole('button', { name: 'Support chat' });
  secondVisit.unmount();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Support chat' })).toBeNull());
});

it('restores the previous conversation, and starts none until it is known', async () => {
  sandbox.state.helpDeskIds[200_102] = 'earlier';
  sandbox.fault({ path: INFO, status: 500 });
  await UserStore.getNotificationUserInfo();
  await UserStore.getSupportChatConfig();
  sandbox.fault({ path: INFO, delay: 50 });
  render(<SupportChatWidget />);
  expect(screen.queryByRole('button', { name: 'Support chat' })).toBeNull();
  await screen.findByRole('button', { name: 'Support chat' });
  expect(sandbox.state.helpDeskIds[200_102]).toBe('earlier');
});

it("doesn't continue the conversation of the browser's previous user", async () => {
  const openChat = async (email: string) => {
    resetSignedInStores();
    await sandbox.signIn(email);
    await UserStore.getUserInfo();
    await UserStore.getSupportChatConfig();
    const { unmount } = render(<SupportChatWidget />);
    const id = Number(UserStore.user.id);
    await waitFor(() => expect(sandbox.state.helpDeskIds[id]).toBeTruthy());
    unmount();
    await waitFor(() => expect(screen.queryByText('Support chat')).toBeNull());
    return sandbox.state.helpDeskIds[id];
  };
  const firstConversation = await openChat('member@mivelo.test');
  expect(await openChat('owner@mivelo.test')).not.toBe(firstConversation);
});
