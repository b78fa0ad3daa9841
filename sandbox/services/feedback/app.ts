import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

/** App ratings and client error logs. */
export const appFeedback = new Hono<Env>()
  .post('/client/saveLog', (c) => {
    state.clientLogs.push(c.var.body);
    return emptyResponse(c);
  })

  .get('/rating/hasUserRatedEntity', signedIn, (c) =>
    c.json(c.req.query('entity') === 'mobile_app' && c.var.account.id in state.appRatings),
  )

  .post('/rating/rateEntity', signedIn, (c) => {
    const { stars, reviewedEntity } = fieldsOf<{ stars: number; reviewedEntity: string }>(c.var.body);
    if (reviewedEntity !== 'mobile_app') refuse(400, 'UNKNOWN_ENTITY');
    if (!stars || stars < 1 || stars > 5) refuse(400, 'INVALID_STARS');
    state.appRatings[c.var.account.id] = stars;
    return emptyResponse(c);
  });
