import { type Context, Hono } from 'hono';
import { type Env, emptyResponse } from '../../http.ts';
import { pageOf } from '../../paging.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { Notification } from '../../seeds/notifications.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { languageOf } from '../../world/languageOf.ts';
import { translateNotification } from '../../world/notificationTexts.ts';

const PAGE_SIZE = 10;

/** Requests stay in the list until they are answered, even if read. */
const isRequest = ({ type }: Notification): boolean =>
  /(SharingRequest(WithButtons)?|SharingAndUserRequest|SharingInvite|ContactRequest|RelationUpdate)$/.test(
    type,
  );

const notificationsOf = ({ id }: Account): Notification[] =>
  state.notifications
    .filter(({ accountId }) => accountId === id)
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));

const notificationResponseFor = (account: Account) => (notification: Notification) => ({
  id: notification.id,
  type: notification.type,
  createdAt: notification.createdAt,
  // Ids come as text here.
  data: Object.fromEntries(
    Object.entries(translateNotification(notification, languageOf(account))).map(([name, value]) => [
      name,
      String(value),
    ]),
  ),
});

/** A page of a list. The app reads only the values of this record. */
const pageFor = (c: Context, account: Account, all: Notification[]) =>
  Object.fromEntries(
    pageOf(c, all, PAGE_SIZE).map((one) => [`item-${one.id}`, notificationResponseFor(account)(one)]),
  );

/** Notifications about groups and contacts. Read ones aren't listed, except for requests. */
export const feed = new Hono<Env>()
  .get('/notificationsSummary', signedIn, (c) =>
    c.json({ notRead: notificationsOf(c.var.account).filter(({ read }) => !read).length }),
  )

  .get('/findNotifications', signedIn, (c) => {
    const unread = notificationsOf(c.var.account).filter((one) => !one.read && !isRequest(one));
    return c.json(pageFor(c, c.var.account, unread));
  })

  .get('/findNotificationRequests', signedIn, (c) => {
    const requests = notificationsOf(c.var.account).filter(isRequest);
    return c.json(pageFor(c, c.var.account, requests));
  })

  .post('/readNotification/:id', signedIn, (c) => {
    const notification = notificationsOf(c.var.account).find(({ id }) => id === Number(c.req.param('id')));
    (notification ?? refuse(404, 'NOTIFICATION_NOT_FOUND')).read = true;
    return emptyResponse(c);
  })

  .post('/readUserNotifications', signedIn, (c) => {
    for (const one of notificationsOf(c.var.account)) one.read = true;
    return emptyResponse(c);
  });
