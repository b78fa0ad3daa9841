import { Hono } from 'hono';
import type { Env } from '../../env.ts';
import type { Account } from '../../seeds/accounts.ts';
import { signedIn } from '../../signedIn.ts';

const userInfo = ({ emailVerified, ...account }: Account) => ({
  id: account.id,
  userId: account.id,
  name: account.name,
  surname: account.surname,
  email: account.email,
  trust: account.trust,
  cellphone: account.cellphone,
  verified: emailVerified,
  firstTime: account.firstTime,
  lastLogin: account.lastLogin,
  lastSession: account.lastSession,
  createdAt: account.createdAt,
  image: account.image,
  country: account.country,
  lang: account.lang,
  postCreated: account.postCreated,
  postJoined: account.postJoined,
  marketCountry: account.marketCountry,
  facebookId: account.facebookId,
  googleId: account.googleId,
  birthday: account.birthday,
  state: account.state,
  city: account.city,
  onboarding: account.onboarding,
});

/** Who the signed-in user is and what the user may do. */
export const account = new Hono<Env>()
  .get('/getUserInfo', signedIn, (c) => c.json(userInfo(c.var.account)))
  .get('/getRiskManagementStatus', signedIn, (c) => c.json(c.var.account.risk))
  .get('/getApplicationSettings', signedIn, (c) =>
    c.json({ mobileBandwidthSavings: c.var.account.mobileBandwidthSavings }),
  );
