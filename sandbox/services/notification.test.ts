import { beforeEach, expect, it } from 'vitest';
import { createSandbox } from '../app.ts';
import type { Notification } from '../seeds/notifications.ts';
import { MARCO, OLIVIA } from '../seeds/personIds.ts';
import { storyIds } from '../seeds/storyIds.ts';
import { resetState, state } from '../state.ts';
import { send } from '../testing/send.ts';
import { issueToken } from '../tokens.ts';

const app = createSandbox();
beforeEach(resetState);

const request = async (accountId: number, path: string, body?: unknown) =>
  (await send(app, path, { body, token: issueToken(accountId) })).body;

const SERVICE = '/mv-notification/notification';
const listOf = async (accountId: number, list: string): Promise<Notification[]> =>
  Object.values(await request(accountId, `${SERVICE}/${list}?page=0`));

it('lists requests in the language of the account or the browser until they are answered', async () => {
  const owner = state.accounts.find(({ id }) => id === OLIVIA);
  if (owner) Object.assign(owner, { lang: null, browserLanguage: 'it', marketCountry: 'ES' });
  await request(OLIVIA, `${SERVICE}/readUserNotifications`, {});
  expect(await request(OLIVIA, `${SERVICE}/notificationsSummary`)).toEqual({ notRead: 0 });
  expect(await listOf(OLIVIA, 'findNotifications')).toEqual([]);
  const requests = await listOf(OLIVIA, 'findNotificationRequests');
  const joinRequest = requests.find(({ type }) => type.endsWith('NewSharingRequest'));
  expect(joinRequest?.data.text).toContain('vorrebbe entrare');

  const contactRequest = requests.find(({ type }) => type.endsWith('NewContactRequest'));
  await request(OLIVIA, '/mv-ums/ums/social/acceptRelationRequest', {
    notificationId: contactRequest?.id,
    accepted: true,
  });
  expect(await listOf(OLIVIA, 'findNotificationRequests')).toHaveLength(requests.length - 1);
});

it.each([
  [400, 'You can use it until'],
  [-1, undefined],
])('tells a removed member when access ends, with %i hours of the paid period left', async (hours, until) => {
  const membership = state.memberships.find(
    ({ accountId, groupId }) => accountId === MARCO && groupId === storyIds.joined,
  );
  const end = new Date(Date.now() + hours * 3_600_000);
  Object.assign(membership ?? {}, { expiresAt: end.toISOString() });
  const member = { joinerId: MARCO, sharingPostId: storyIds.joined };
  await request(OLIVIA, '/mv-network/network/sharingPost/suspendJoiner', member);
  const [{ data }] = (await listOf(MARCO, 'findNotifications')) as [Notification];
  expect(data.text).toContain(until ?? 'has removed you');
  expect(data.until).toBe(until && end.toLocaleDateString('en-GB', { day: 'numeric', month: 'long' }));
});

it('gives the owner time to help before a member may request a refund', async () => {
  const step = () => request(MARCO, `${SERVICE}/getRefundUltimatumStep?sharingPostId=${storyIds.joined}`);
  expect(await step()).toBe('SEND_ULTIMATUM');
  const alert = { sharingPostId: storyIds.joined, messageText: 'Non riesco a entrare' };
  await request(MARCO, `${SERVICE}/sendRefundUltimatum`, alert);
  expect(await step()).toBe('WAITING_ADMIN');
  expect(await request(OLIVIA, `${SERVICE}/lastAdminRefundUltimatumNotification`)).toMatchObject({
    sharingPostId: storyIds.joined,
    joinerFullName: 'Marco Ferri',
    message: 'Non riesco a entrare',
    serviceName: 'Netflix',
  });
  for (const one of state.refundAlerts) one.at = new Date(Date.now() - 13 * 3_600_000).toISOString();
  expect(await step()).toBe('ASK_REFUND');

  const membership = state.memberships.find(
    (refundAlert) => refundAlert.accountId === MARCO && refundAlert.groupId === storyIds.joined,
  );
  Object.assign(membership ?? {}, { status: 'ended', expiresAt: new Date(0).toISOString() });
  expect(await request(OLIVIA, `${SERVICE}/lastAdminRefundUltimatumNotification`)).toBeNull();
});
