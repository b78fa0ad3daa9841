import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

export const helpDesk = new Hono<Env>()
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
    return emptyResponse(c);
  });
