import { Hono } from 'hono';
import { type Env, emptyResponse } from '../../http.ts';
import { signedIn } from '../../signedIn.ts';

export const avatar = new Hono<Env>().put('/users/delete_avatar', signedIn, (c) => {
  c.var.account.image = null;
  return emptyResponse(c);
});
