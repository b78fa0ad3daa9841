import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../env.ts';
import { isPassword } from '../../passwords.ts';
import { refuse } from '../../refuse.ts';
import { state } from '../../state.ts';
import { issueToken } from '../../tokens.ts';

/** Every way to get a token. */
export const signIn = new Hono<Env>().post('/auth', (c) => {
  const { email = '', password = '' } = fieldsOf<{ email: string; password: string }>(c);
  const account = state.accounts.find((one) => one.email === email.trim().toLowerCase());
  if (!account?.passwordHash || !isPassword(password, account.passwordHash)) refuse(400, 'WRONG_CREDENTIALS');
  return c.json({ token: issueToken(account.id) });
});
