import { Hono } from 'hono';
import type { Env } from '../../env.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

/** The extra features that somebody has bought. */
export const features = new Hono<Env>().get('/store/getUserFeatures', signedIn, (c) =>
  c.json((state.storeFeatures[c.var.account.id] ?? []).map((tag) => ({ tag }))),
);
