import { Hono } from 'hono';
import { captcha } from '../../captcha.ts';
import { type Env, fieldsOf } from '../../http.ts';
import { hashPassword } from '../../passwords.ts';
import { findPromoCode, grantPromoToken } from '../../promoCodes.ts';
import { refuse } from '../../refuse.ts';
import { newAccount } from '../../seeds/accounts.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { newId } from '../../world/newId.ts';
import { completeLogIn } from './completeLogIn.ts';
import { sendVerificationMail } from './emailLinks.ts';
import { isEmail } from './isEmail.ts';
import { assertGoodPassword } from './passwordRules.ts';
import { enableSocialLogIn, findSocialPerson } from './socialPeople.ts';

interface SignUp {
  name: string;
  surname: string;
  email: string;
  lang: string | null;
  birthday: string;
  country3: string;
  state: string | null;
  city: string | null;
  promoCode: string | null;
  policy: boolean;
  credentials: { provider?: string; token?: string; username?: string; password?: string };
}

type RegistrationDetails = Partial<Pick<SignUp, 'birthday' | 'country3' | 'state' | 'city' | 'promoCode'>>;

function isAdult(birthday: string): boolean {
  const eighteenth = new Date(birthday);
  eighteenth.setFullYear(eighteenth.getFullYear() + 18);
  return eighteenth.getTime() <= Date.now();
}

/** Refuses minors, and countries where the app isn't available. */
function assertApplicable({ birthday, country3 }: RegistrationDetails): void {
  if (country3 && !state.activeCountries.some(({ code }) => code === country3)) {
    refuse(400, 'Country not applicable');
  }
  if (birthday && !isAdult(birthday)) refuse(400, 'The user must be at least 18 years old');
}

export const signUp = new Hono<Env>()
  .post('/user/v2/create', captcha('login'), (c) => {
    const input = fieldsOf<SignUp>(c.var.body);
    const { provider, token, password = '' } = input.credentials ?? {};
    const isSocial = Boolean(provider && provider !== 'INTERNAL');
    const person = isSocial ? findSocialPerson(provider, token) : undefined;
    if (isSocial && !person) refuse(401, 'INVALID_SOCIAL_TOKEN');

    const email = (input.email || person?.email || '').trim().toLowerCase();
    if (isSocial && !email) refuse(400, 'SocialEmailMissing');
    if (!isEmail(email)) refuse(400, 'Invalid email address');
    if (!input.policy) refuse(400, 'The terms of service must be accepted');
    if (!isSocial) assertGoodPassword(password);
    assertApplicable(input);
    const promoCode = findPromoCode(input.promoCode, input.country3);
    if (input.promoCode && !promoCode) refuse(400, 'InvalidPromoCode');
    if (state.accounts.some((one) => one.email === email)) {
      refuse(409, 'This email address already has an account');
    }

    const country = input.country3 ?? null;
    const account = newAccount({
      id: newId(),
      email,
      about: 'Signed up here',
      // The address of a social account is already verified. Any other address needs a verification email.
      emailVerified: person?.email === email,
      passwordHash: isSocial ? '' : hashPassword(password),
      name: input.name || person?.name || '',
      surname: input.surname || person?.surname || '',
      birthday: input.birthday ?? null,
      lang: input.lang ?? null,
      country,
      marketCountry: country ?? '',
      state: input.state ?? null,
      city: input.city ?? null,
      registrationCompleted: Boolean(country && input.birthday),
    });
    state.accounts.push(account);
    if (person) enableSocialLogIn(account, person);
    if (promoCode) grantPromoToken(account.id, promoCode);
    if (!account.emailVerified) sendVerificationMail(account.email, c.req.url);
    return completeLogIn(c, account);
  })

  .get('/user/isRegistrationCompleted', signedIn, (c) => c.json(c.var.account.registrationCompleted))

  .post('/user/completeRegistration', signedIn, (c) => {
    const { account } = c.var;
    if (account.registrationCompleted) refuse(400, 'Complete registration already done!');
    const input = fieldsOf<RegistrationDetails>(c.var.body);
    assertApplicable(input);
    const birthday = input.birthday ?? account.birthday;
    const country = input.country3 ?? account.country;
    const marketCountry = account.marketCountry || country;
    const promoCode = findPromoCode(input.promoCode, marketCountry);
    if (input.promoCode && !promoCode) return c.json(false);
    if (!birthday || !country) refuse(400, 'The birth date and the country are needed');
    Object.assign(account, {
      birthday,
      country,
      marketCountry,
      state: input.state ?? account.state,
      city: input.city ?? account.city,
      registrationCompleted: true,
    });
    if (promoCode) grantPromoToken(account.id, promoCode);
    return c.json(true);
  });
