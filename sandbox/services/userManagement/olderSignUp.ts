import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../http.ts';
import { hashPassword } from '../../passwords.ts';
import { refuse } from '../../refuse.ts';
import { newAccount } from '../../seeds/accounts.ts';
import { state } from '../../state.ts';
import { newId } from '../../world/newId.ts';
import { completeLogIn } from './completeLogIn.ts';
import { sendVerificationMail } from './emailLinks.ts';
import { isEmail } from './isEmail.ts';
import { assertGoodPassword } from './passwordRules.ts';
import { accountForSocialLogIn, findSocialPerson } from './socialPeople.ts';

interface Newcomer {
  name: string;
  surname: string;
  email: string;
  password: string;
  policy: boolean;
  lang: string | null;
}

const signUpWith = (provider: 'GOOGLE' | 'FACEBOOK') =>
  new Hono<Env>().post('/', (c) => {
    const { socialAccessToken } = fieldsOf<{ socialAccessToken: string }>(c.var.body);
    const person = findSocialPerson(provider, socialAccessToken) ?? refuse(401, 'INVALID_SOCIAL_TOKEN');
    return completeLogIn(c, accountForSocialLogIn(person) ?? refuse(404, 'USER_NOT_FOUND'));
  });

/** Older sign-up, which leaves country and birthday to `completeRegistration`. */
export const olderSignUp = new Hono<Env>()
  .route('/user/signUpGoogleUser', signUpWith('GOOGLE'))
  .route('/user/signUpFacebookUser', signUpWith('FACEBOOK'))
  .post('/user/signUp', (c) => {
    const input = fieldsOf<Newcomer>(c.var.body);
    const email = (input.email ?? '').trim().toLowerCase();
    if (!isEmail(email)) refuse(400, 'Invalid email address');
    if (!input.policy) refuse(400, 'The terms of service must be accepted');
    assertGoodPassword(input.password ?? '');
    if (state.accounts.some((one) => one.email === email))
      refuse(409, 'This email address already has an account');
    const account = newAccount({
      id: newId(),
      email,
      about: 'Signed up in the older way',
      emailVerified: false,
      passwordHash: hashPassword(input.password ?? ''),
      name: input.name ?? '',
      surname: input.surname ?? '',
      birthday: null,
      country: null,
      marketCountry: '',
      lang: input.lang ?? null,
      registrationCompleted: false,
    });
    state.accounts.push(account);
    sendVerificationMail(email, c.req.url);
    return completeLogIn(c, account);
  });
