import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../env.ts';
import { refuse } from '../refuse.ts';
import { signedIn } from '../signedIn.ts';
import { state } from '../state.ts';

/** Notifications and the help desk. The chat is a socket of its own. */
export const notification = new Hono<Env>()
  .get('/notificationsSummary', signedIn, (c) => {
    const unread = state.notifications.filter((one) => one.accountId === c.var.account.id && !one.read);
    return c.json({ notRead: unread.length });
  })

  .get('/isSupportChatAvailable', signedIn, (c) => {
    const countries: string[] = JSON.parse(state.configurations['frontEnd.support.chat.countries'] ?? '[]');
    return c.json(countries.includes(c.var.account.marketCountry));
  })

  .get('/getNotificationUserInfo', signedIn, (c) =>
    c.json({ freshdeskId: state.helpDeskIds[c.var.account.id] ?? null }),
  )

  .post('/setFreshdeskId', signedIn, (c) => {
    const { freshdeskId } = fieldsOf<{ freshdeskId: string }>(c.var.body);
    if (!freshdeskId) refuse(400, 'INVALID_ID');
    state.helpDeskIds[c.var.account.id] = freshdeskId;
    return done(c);
  });
