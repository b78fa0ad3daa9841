import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../env.ts';
import { hashPassword, isPassword } from '../passwords.ts';
import { refuse } from '../refuse.ts';
import { signedIn } from '../signedIn.ts';
import { state } from '../state.ts';
import { assertGoodPassword } from './userManagement/passwordRules.ts';

/** The older general API: what has not moved to a service of its own. */
export const general = new Hono<Env>()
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
    return done(c);
  })

  .post('/users/update_password', signedIn, (c) => {
    const { account } = c.var;
    const given = fieldsOf<{ old_password: string; password: string; password_confirmation: string }>(
      c.var.body,
    );
    const { old_password = '', password = '' } = given;
    if (!account.passwordHash || !isPassword(old_password, account.passwordHash)) {
      refuse(400, 'WRONG_CREDENTIALS');
    }
    if (password !== given.password_confirmation) refuse(400, 'The passwords differ');
    assertGoodPassword(password);
    account.passwordHash = hashPassword(password);
    return done(c);
  });
