import { Hono } from 'hono';
import { done, type Env } from '../../env.ts';
import { signedIn } from '../../signedIn.ts';

export const avatar = new Hono<Env>().put('/users/delete_avatar', signedIn, (c) => {
  c.var.account.image = null;
  return done(c);
});
