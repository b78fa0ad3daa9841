import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { findByPassword } from '../../world/findByPassword.ts';
import { setPassword } from '../../world/setPassword.ts';
import { assertGoodPassword } from '../userManagement/passwordRules.ts';

export const password = new Hono<Env>().post('/users/update_password', signedIn, (c) => {
  const { account, session } = c.var;
  const input = fieldsOf<{ old_password: string; password: string; password_confirmation: string }>(
    c.var.body,
  );
  const { old_password = '', password = '' } = input;
  if (!findByPassword(account.email, old_password)) refuse(400, 'WRONG_CREDENTIALS');
  if (password !== input.password_confirmation) refuse(400, 'The passwords differ');
  assertGoodPassword(password);
  setPassword(account, password, session);
  return emptyResponse(c);
});
