import { Hono } from 'hono';
import { captcha } from '../../captcha.ts';
import { type Env, fieldsOf } from '../../env.ts';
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
import { enableSocialLogIn, findPerson } from './socialPeople.ts';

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

type Residence = Partial<Pick<SignUp, 'birthday' | 'country3' | 'state' | 'city' | 'promoCode'>>;

function isAdult(birthday: string): boolean {
  const eighteenth = new Date(birthday);
  eighteenth.setFullYear(eighteenth.getFullYear() + 18);
  return eighteenth.getTime() <= Date.now();
}

/** Refuses minors, and countries where the app isn't available. */
function assertApplicable({ birthday, country3 }: Residence): void {
  if (country3 && !state.activeCountries.some(({ code }) => code === country3)) {
    refuse(400, 'Country not applicable');
  }
  if (birthday && !isAdult(birthday)) refuse(400, 'The user must be at least 18 years old');
}

export const signUp = new Hono<Env>()
  .post('/user/v2/create', captcha('login'), (c) => {
    const given = fieldsOf<SignUp>(c.var.body);
    const { provider, token, password = '' } = given.credentials ?? {};
    const isSocial = Boolean(provider && provider !== 'INTERNAL');
    const person = isSocial ? findPerson(provider, token) : undefined;
    if (isSocial && !person) refuse(401, 'INVALID_SOCIAL_TOKEN');

    const email = (given.email || person?.email || '').trim().toLowerCase();
    if (isSocial && !email) refuse(400, 'SocialEmailMissing');
    if (!isEmail(email)) refuse(400, 'Invalid email address');
    if (!given.policy) refuse(400, 'The terms of service must be accepted');
    if (!isSocial) assertGoodPassword(password);
    assertApplicable(given);
    const promoCode = findPromoCode(given.promoCode, given.country3);
    if (given.promoCode && !promoCode) refuse(400, 'InvalidPromoCode');
    if (state.accounts.some((one) => one.email === email)) {
      refuse(409, 'This email address already has an account');
    }

    const country = given.country3 ?? null;
    const account = newAccount({
      id: newId(),
      email,
      about: 'Signed up here',
      // The social provider has verified its address. Any other address needs a verification email.
      emailVerified: person?.email === email,
      passwordHash: isSocial ? '' : hashPassword(password),
      name: given.name || person?.name || '',
      surname: given.surname || person?.surname || '',
      birthday: given.birthday ?? null,
      lang: given.lang ?? null,
      country,
      marketCountry: country ?? '',
      state: given.state ?? null,
      city: given.city ?? null,
      registrationCompleted: Boolean(country && given.birthday),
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
    const given = fieldsOf<Residence>(c.var.body);
    assertApplicable(given);
    const birthday = given.birthday ?? account.birthday;
    const country = given.country3 ?? account.country;
    const marketCountry = account.marketCountry || country;
    const promoCode = findPromoCode(given.promoCode, marketCountry);
    if (given.promoCode && !promoCode) return c.json(false);
    if (!birthday || !country) refuse(400, 'The birth date and the country are needed');
    Object.assign(account, {
      birthday,
      country,
      marketCountry,
      state: given.state ?? account.state,
      city: given.city ?? account.city,
      registrationCompleted: true,
    });
    if (promoCode) grantPromoToken(account.id, promoCode);
    return c.json(true);
  });
