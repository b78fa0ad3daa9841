import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';
import { isMember } from '../../world/standing.ts';
import { starsOf } from '../../world/starsOf.ts';

interface GroupRating {
  sharingPostId: number;
  starsSpeed: number;
  starsKindness: number;
  starsCommunication: number;
}

const ratingBy = ({ id }: Account, groupId: unknown) =>
  state.ownerRatings.find((one) => one.raterId === id && one.groupId === Number(groupId));

/** Half stars are allowed. */
const isStars = (value: unknown): value is number =>
  typeof value === 'number' && value >= 0 && value <= 5 && Number.isInteger(value * 2);

/** Members' ratings of group owners. */
export const ownerRatings = new Hono<Env>()
  .get('/rating/hasUserRated', signedIn, (c) =>
    c.json(Boolean(ratingBy(c.var.account, c.req.query('sharingPostId')))),
  )

  .get('/rating/findUserRating', signedIn, (c) => {
    const rating = ratingBy(c.var.account, c.req.query('sharingPostId'));
    if (!rating) return c.json(null);
    const { speed, kindness, communication } = rating;
    return c.json({ starsSpeed: speed, starsKindness: kindness, starsCommunication: communication });
  })

  /** A second rating of the same group replaces the first. */
  .post('/rating/rateUser', signedIn, (c) => {
    const { account } = c.var;
    const input = fieldsOf<GroupRating>(c.var.body);
    const { starsSpeed: speed, starsKindness: kindness, starsCommunication: communication } = input;
    const group = findGroup(input.sharingPostId);
    if (!isMember(account, group)) refuse(403, 'USER_NOT_AUTHORIZED');
    if (!isStars(speed) || !isStars(kindness) || !isStars(communication)) refuse(400, 'INVALID_STARS');
    const earlier = ratingBy(account, group.id);
    state.ownerRatings = state.ownerRatings.filter((one) => one !== earlier);
    const parties = { ownerId: group.ownerId, raterId: account.id, groupId: group.id };
    state.ownerRatings.push({ ...parties, speed, kindness, communication });
    return emptyResponse(c);
  })

  .post('/rating/findByAdminIds', signedIn, (c) => {
    const { body } = c.var;
    if (!Array.isArray(body)) refuse(400, 'INVALID_IDS');
    const rated = body.filter((id) => state.ownerRatings.some(({ ownerId }) => ownerId === id));
    return c.json(Object.fromEntries(rated.map((id) => [id, { stars: starsOf({ id }) }])));
  });
