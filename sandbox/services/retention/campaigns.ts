import { Hono } from 'hono';
import { type Env, emptyResponse } from '../../http.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

export const campaigns = new Hono<Env>()
  .post('/setUserUtmPromoSource', signedIn, (c) => {
    state.campaigns.push({ accountId: c.var.account.id, campaign: c.var.body });
    return emptyResponse(c);
  })

  .post('/tracks/actions/click', signedIn, (c) => {
    state.clicks.push({ accountId: c.var.account.id, click: c.var.body });
    return emptyResponse(c);
  })

  .get('/redirectToFreeSharingPost/:inviteId/:sourceSystem', (c) => {
    const postId = state.freeInvites[c.req.param('inviteId')];
    return c.redirect(postId ? `/post/${postId}` : '/');
  });
