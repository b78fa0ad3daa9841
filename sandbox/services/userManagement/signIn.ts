import { Hono } from 'hono';
import { captcha } from '../../captcha.ts';
import { type Env, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { findByPassword } from '../../world/findByPassword.ts';
import { completeLogIn } from './completeLogIn.ts';
import { accountForSocialLogIn, findSocialPerson } from './socialPeople.ts';

interface SocialToken {
  provider: string;
  token: string;
}

/** Log-in by password or social account. The PIN log-in is in `devices.ts`. */
export const signIn = new Hono<Env>()
  .post('/auth', captcha('login'), (c) => {
    const { email = '', password = '' } = fieldsOf<{ email: string; password: string }>(c.var.body);
    const account = findByPassword(email.trim().toLowerCase(), password) ?? refuse(401, 'WRONG_CREDENTIALS');
    if (account.passwordExpired) return c.json({ error: 'PasswordExpired' }, 401);
    return completeLogIn(c, account);
  })

  .post('/user/v2/authorize', captcha('login'), (c) => {
    const { provider, token } = fieldsOf<SocialToken>(c.var.body);
    const person = findSocialPerson(provider, token) ?? refuse(401, 'INVALID_SOCIAL_TOKEN');
    return completeLogIn(c, accountForSocialLogIn(person) ?? refuse(404, 'USER_NOT_FOUND'));
  })

  /** Name and email address of a social account, requested before the sign-up. */
  .post('/user', captcha('login'), (c) => {
    const { provider, token } = fieldsOf<SocialToken>(c.var.body);
    const person = findSocialPerson(provider, token) ?? refuse(401, 'INVALID_SOCIAL_TOKEN');
    return c.json({ first_name: person.name, last_name: person.surname, email: person.email });
  });
