import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { NotificationType } from '@/stores/notifications/NotificationItem';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { findAccount } from '../../../sandbox/world/find';
import { RequestsList } from './RequestsList';

const sandbox = useSandbox();

it('shows the request of a link first, however far down it stands, once the service answers', async () => {
  await LanguageStore.init('en');
  const { notifications } = sandbox.state;
  const wish = notifications.find(({ type }) => type === NotificationType.JOIN_REQUEST);
  if (!wish) throw new Error('Nobody wants to join');
  await sandbox.signIn(findAccount(wish.accountId).email);
  for (let id = 900_001; id <= 900_025; id += 1)
    notifications.push({ ...wish, id, createdAt: new Date().toJSON(), data: { text: 'Another' } });
  sandbox.fault({ path: '/mv-notification/notification/findNotificationRequests', status: 503, times: 9 });

  renderInRouter(`/feed/requests?notificationId=${wish.id}`, <RequestsList />);
  const retry = await screen.findByRole('button', { name: 'Try again' }, { timeout: 5000 });
  // Nobody knows that yet.
  expect(screen.queryByRole('status')).toBeNull();
  sandbox.state.faults = [];
  fireEvent.click(retry);
  const first = () => document.querySelector('.NotificationCard')?.textContent;
  await waitFor(() => expect(first()).toContain(wish.data.name), { timeout: 5000 });
  expect(NotificationStore.requests.length).toBeGreaterThan(25);
});
