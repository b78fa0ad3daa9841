import { Hono } from 'hono';
import type { Env } from '../../env.ts';
import type { Account } from '../../seeds/accounts.ts';
import { relationShape } from '../../shapes/people.ts';
import { pictureOf } from '../../shapes/pictures.ts';
import { signedIn } from '../../signedIn.ts';
import { shows } from '../../world/contacts.ts';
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
 * What the viewer may know about another user. How far somebody can be trusted is for everybody who may share a group with
 * them, and group pages say it too; the rest is for those to whom the person shows the profile.
 */
function publicInfo(account: Account, viewer: Account) {
  const profileHidden = !shows(account, 'privacyProfile', viewer);
  return {
    id: account.id,
    name: account.name,
    surname: account.surname,
    image: pictureOf(account),
    trust: trustOf(account),
    postCreated: postCreated(account),
    postJoined: postJoined(account),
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

/** Who the signed-in user is and what the user may do. */
export const account = new Hono<Env>()
  .get('/getUserInfo', signedIn, (c) => c.json(userInfo(c.var.account)))
  .get('/getRiskManagementStatus', signedIn, (c) => c.json(c.var.account.risk))
  .get('/user/:id{[0-9]+}', signedIn, (c) => c.json(publicInfo(findUser(c.req.param('id')), c.var.account)))
  .get('/getApplicationSettings', signedIn, (c) =>
    c.json({ mobileBandwidthSavings: c.var.account.mobileBandwidthSavings }),
  );
