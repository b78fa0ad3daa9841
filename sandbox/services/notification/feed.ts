import { type Context, Hono } from 'hono';
import { done, type Env } from '../../env.ts';
import { pageOf } from '../../paging.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { Notification } from '../../seeds/notifications.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { languageOf } from '../../world/languageOf.ts';
import { inLanguage } from '../../world/messageTexts.ts';

const PAGE_SIZE = 10;

/** Requests stay in the list until they are answered, even if read. */
const isRequest = ({ type }: Notification): boolean =>
  /(SharingRequest(WithButtons)?|SharingAndUserRequest|SharingInvite|ContactRequest|RelationUpdate)$/.test(
    type,
  );

const ownOf = ({ id }: Account): Notification[] =>
  state.notifications
    .filter(({ accountId }) => accountId === id)
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt));

const shownTo = (account: Account) => (one: Notification) => ({
  id: one.id,
  type: one.type,
  createdAt: one.createdAt,
  // Ids come as text here.
  data: Object.fromEntries(
    Object.entries(inLanguage(one, languageOf(account))).map(([name, value]) => [name, String(value)]),
  ),
});

/** A page of a list. The app reads only the values of this record. */
const pageFor = (c: Context, account: Account, all: Notification[]) =>
  Object.fromEntries(pageOf(c, all, PAGE_SIZE).map((one) => [`item-${one.id}`, shownTo(account)(one)]));

/** Notifications about groups and contacts. Read ones aren't listed, except for requests. */
export const feed = new Hono<Env>()
  .get('/notificationsSummary', signedIn, (c) =>
    c.json({ notRead: ownOf(c.var.account).filter(({ read }) => !read).length }),
  )

  .get('/findNotifications', signedIn, (c) => {
    const unread = ownOf(c.var.account).filter((one) => !one.read && !isRequest(one));
    return c.json(pageFor(c, c.var.account, unread));
  })

  .get('/findNotificationRequests', signedIn, (c) => {
    const open = ownOf(c.var.account).filter(isRequest);
    return c.json(pageFor(c, c.var.account, open));
  })

  .post('/readNotification/:id', signedIn, (c) => {
    const found = ownOf(c.var.account).find(({ id }) => id === Number(c.req.param('id')));
    (found ?? refuse(404, 'NOTIFICATION_NOT_FOUND')).read = true;
    return done(c);
  })

  .post('/readUserNotifications', signedIn, (c) => {
    for (const one of ownOf(c.var.account)) one.read = true;
    return done(c);
  });
