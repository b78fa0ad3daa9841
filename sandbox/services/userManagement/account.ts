import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import type { Account } from '../../seeds/accounts.ts';
import { relationShape } from '../../shapes/people.ts';
import { pictureOf } from '../../shapes/pictures.ts';
import { signedIn } from '../../signedIn.ts';
import { isVisibleTo } from '../../world/contacts.ts';
import { findUser } from '../../world/find.ts';
import { trustOf } from '../../world/missions.ts';
import { postCreated, postJoined } from '../../world/standing.ts';

const userInfo = (account: Account) => ({
  id: account.id,
  userId: account.id,
  name: account.name,
  surname: account.surname,
  email: account.email,
  trust: trustOf(account),
  cellphone: account.cellphone,
  verified: account.emailVerified,
  firstTime: account.firstTime,
  lastLogin: account.lastLogin,
  lastSession: account.lastSession,
  createdAt: account.createdAt,
  image: pictureOf(account),
  country: account.country,
  lang: account.lang,
  postCreated: postCreated(account),
  postJoined: postJoined(account),
  marketCountry: account.marketCountry,
  facebookId: account.facebookId,
  googleId: account.googleId,
  birthday: account.birthday,
  state: account.state,
  city: account.city,
  onboarding: account.onboarding,
});

/**
 * Another user's profile. The privacy settings hide only the city and the linked accounts. Group pages show
 * the trust level and the verified phone anyway.
 */
function publicInfo(account: Account, viewer: Account) {
  const profileHidden = !isVisibleTo(account, 'privacyProfile', viewer);
  return {
    id: account.id,
    name: account.name,
    surname: account.surname,
    image: pictureOf(account),
    trust: trustOf(account),
    postCreated: postCreated(account),
    phoneVerified: account.cellphone !== null,
    relation: relationShape(viewer, account),
    profileHidden,
    ...(!profileHidden && {
      city: account.city,
      facebook: Boolean(account.facebookId),
      google: Boolean(account.googleId),
    }),
  };
}

export const account = new Hono<Env>()
  .get('/getUserInfo', signedIn, (c) => c.json(userInfo(c.var.account)))
  .get('/getRiskManagementStatus', signedIn, (c) => c.json(c.var.account.risk))
  .get('/user/:id{[0-9]+}', signedIn, (c) => c.json(publicInfo(findUser(c.req.param('id')), c.var.account)))
  .get('/getApplicationSettings', signedIn, (c) =>
    c.json({ mobileBandwidthSavings: c.var.account.mobileBandwidthSavings }),
  );
