import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

/** Older A/B tests, whose variants the app chooses and saves. */
export const experiments = new Hono<Env>()
  .get('/users/abtest/get', signedIn, (c) => {
    const test = c.req.query('test') ?? '';
    const variant = state.variants[c.var.account.id]?.[test];
    return c.json(variant ? [{ test, variant }] : []);
  })

  .post('/users/abtest/update', signedIn, (c) => {
    const { test, variant } = fieldsOf<{ test: string; variant: string }>(c.var.body);
    if (!test || !variant) refuse(400, 'INVALID_TEST');
    const { id } = c.var.account;
    state.variants[id] = { ...state.variants[id], [test]: variant };
    return emptyResponse(c);
  });
