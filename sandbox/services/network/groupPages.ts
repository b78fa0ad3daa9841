import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { groupPage, publicGroup } from '../../shapes/groupPage.ts';
import { searchHit } from '../../shapes/searchHit.ts';
import { callerOf, signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';
import { isExperience, isHiddenFrom } from '../../world/network.ts';
import { isActive, isOutside, isSameMarket } from '../../world/standing.ts';

export const groupPages = new Hono<Env>()
  .get('/sharingPost/:id{[0-9]+}', signedInWithBareToken, (c) =>
    c.json(groupPage(findGroup(c.req.param('id')), c.var.account)),
  )

  .get('/experiences/:id{[0-9]+}', signedInWithBareToken, (c) => {
    const group = findGroup(c.req.param('id'));
    if (!isExperience(group)) refuse(404, 'POST_NOT_FOUND');
    return c.json(groupPage(group, c.var.account));
  })

  .get('/experiences/all', signedInWithBareToken, (c) => {
    const groups = state.groups.filter((group) => isExperience(group) && isActive(group));
    return c.json(
      groups.map((group) => {
        const { sharingPostId, postTitle, imagePath, monthlyPrice, freeAvailability } = searchHit(group);
        const { lessons: lessonsNumber } = group;
        return { sharingPostId, postTitle, imagePath, monthlyPrice, freeAvailability, lessonsNumber };
      }),
    );
  })

  /** For guests who open an invitation link. */
  .get('/sharingPost/publicFindPostData', (c) => {
    const group = findGroup(c.req.query('postId'));
    if (state.inviteTokens[c.req.query('token') ?? ''] !== group.id) refuse(403, 'INVALID_TOKEN');
    return c.json(publicGroup(group));
  })

  .post('/checkIfPosMustBeHidden', (c) => {
    const group = findGroup(c.var.body);
    const viewer = callerOf(c.req, true);
    if (viewer && !isSameMarket(viewer, group) && isOutside(viewer, group)) refuse(409, 'MARKET_NOT_ALLOWED');
    return c.json(isHiddenFrom(group, viewer));
  });
