import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { resetSignedInStores } from '@/lib/BaseStore';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { NotificationType } from '@/stores/notifications/NotificationItem';
import { SnackbarStore } from '@/stores/SnackbarStore';
import { UserStore } from '@/stores/UserStore';
import AppSnackbar from '@/ui/messages/AppSnackbar';
import { OLIVIA } from '../../../sandbox/seeds/personIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PushNotificationListener } from './PushNotificationListener';

const sandbox = useSandbox();

beforeEach(async () => {
  resetSignedInStores();
  await sandbox.signIn('owner@mivelo.test');
  UserStore.set('userRisk.newJoiner', true);
  render(
    <>
      <PushNotificationListener />
      <AppSnackbar />
    </>,
  );
});

const receive = (message: Record<string, unknown>) =>
  act(() => AppShellStore.set('onesignalNotification', message));

const postRequests = () => sandbox.requests().filter(({ method }) => method === 'POST');

it('accepts a contact request only once if the button is pressed twice', async () => {
  const request = sandbox.state.notifications.find(
    ({ accountId, type }) => accountId === OLIVIA && type === NotificationType.CONTACT_REQUEST,
  );
  receive({
    text: '<b>Marco</b> asks',
    notificationType: request?.type,
    notificationId: String(request?.id),
  });
  await screen.findByRole('button', { name: '<b>Marco</b> asks' });
  const accept = await screen.findByRole('button', { name: 'Accept' });
  fireEvent.click(accept);
  fireEvent.click(accept);
  await vi.waitFor(() =>
    expect(postRequests()).toMatchObject([{ body: { notificationId: request?.id, accepted: true } }]),
  );
  expect(SnackbarStore.isOpen).toBe(false);
});

it.each([
  ['a request', { notificationType: NotificationType.FAST_REQUEST, notificationId: 5 }, '/feed/requests', 3],
  [
    'a request to join',
    { notificationType: NotificationType.JOIN_REQUEST, notificationId: 5 },
    '/feed/requests',
    3,
  ],
  [
    'news',
    { notificationType: 'App\\Notifications\\Joiner\\Removed', notificationId: 5 },
    '/feed/notifications',
    1,
  ],
  ['a message without a type', { url: 'https://evil.example' }, '/feed/notifications', 1],
  [
    'a request with an invalid id',
    { notificationType: NotificationType.GROUP_INVITE, notificationId: '5/../6?x=' },
    '/feed/requests',
    1,
  ],
])('opens the feed for %s', async (_case, message, path, buttons) => {
  receive({ text: 'Look', ...message });
  fireEvent.click(await screen.findByRole('button', { name: 'Look' }));
  expect(NavigationStore.history.at(-1)).toBe(path);
  expect(SnackbarStore.snackbar.actions).toHaveLength(buttons - 1);
});

it("ignores messages without text, and those that aren't shown yet at the sign-out", async () => {
  receive({ text: { toString: 'x' }, notificationId: 5 });
  receive({ text: 'late' });
  act(resetSignedInStores);
  await import('./showPush');
  await act(async () => {});
  expect(SnackbarStore.isOpen).toBe(false);
});
