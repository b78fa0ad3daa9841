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

it('keeps a new conversation, and takes its button away with the page', async () => {
  await UserStore.getSupportChatConfig();
  const { unmount } = render(<SupportChatWidget />);
  await screen.findByRole('button', { name: 'Support chat' });
  await waitFor(() => expect(sandbox.state.helpDeskIds[200_102]).toBeTruthy());
  unmount();
  expect(screen.queryByRole('button', { name: 'Support chat' })).toBeNull();
});

it('goes on with the earlier conversation, and starts none while nobody knows of one', async () => {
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
