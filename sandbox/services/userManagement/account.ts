import { Hono } from 'hono';
import type { Env } from '../../env.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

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

/** What anybody signed in may know about another user. */
const publicInfo = (account: Account) => ({
  id: account.id,
  name: account.name,
  surname: account.surname,
  image: account.image,
  city: account.city,
  trust: account.trust,
  postCreated: account.postCreated,
  postJoined: account.postJoined,
  facebook: Boolean(account.facebookId),
  google: Boolean(account.googleId),
});

/** Who the signed-in user is and what the user may do. */
export const account = new Hono<Env>()
  .get('/getUserInfo', signedIn, (c) => c.json(userInfo(c.var.account)))
  .get('/getRiskManagementStatus', signedIn, (c) => c.json(c.var.account.risk))
  .get('/user/:id{[0-9]+}', signedIn, (c) => {
    const found = state.accounts.find(({ id }) => id === Number(c.req.param('id')));
    return c.json(publicInfo(found ?? refuse(404, 'USER_NOT_FOUND')));
  })
  .get('/getApplicationSettings', signedIn, (c) =>
    c.json({ mobileBandwidthSavings: c.var.account.mobileBandwidthSavings }),
  );
