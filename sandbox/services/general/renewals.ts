import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { money } from '../../money/money.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findAccount, findGroup } from '../../world/find.ts';
import { groupsJoinedBy, isMember, membershipOf, statusOf } from '../../world/standing.ts';

export const renewals = new Hono<Env>()
  .get('/users/renews', signedIn, (c) => {
    const { account } = c.var;
    const groups = groupsJoinedBy(account).filter(
      (group) => !group.lessons && statusOf(account, group) !== 'suspended',
    );
    const upcomingRenewals = groups.map((group) => {
      const owner = findAccount(group.ownerId);
      const membership = membershipOf(account, group);
      return {
        sharingPostId: group.id,
        postTitle: group.title,
        adminName: owner.name,
        adminSurname: owner.surname,
        amount: money(group.price + group.fee, group.currency),
        autoRenew: !membership?.renewsByHand,
        renewDate: membership?.expiresAt,
      };
    });
    const sharingPosts = Object.fromEntries(upcomingRenewals.map((one) => [one.sharingPostId, one]));
    return c.json({ data: [{ count: upcomingRenewals.length, sharingPosts }] });
  })

  .post('/sharing_post/:id{[0-9]+}/update_autorenew', signedIn, (c) => {
    const group = findGroup(c.req.param('id'));
    const membership = membershipOf(c.var.account, group);
    if (!membership || !isMember(c.var.account, group)) refuse(403, 'USER_NOT_AUTHORIZED');
    membership.renewsByHand = !membership.renewsByHand;
    return emptyResponse(c);
  })

  .put('/users/update_payment_method', signedIn, (c) => {
    const { pay_with: payWith } = fieldsOf<{ pay_with: string }>(c.var.body);
    if (!payWith) refuse(400, 'INVALID_PAYMENT_METHOD');
    c.var.account.payWith = payWith;
    return emptyResponse(c);
  })

  .get('/sharing_posts/categories', signedIn, (c) => {
    const categories = [...new Set(state.services.flatMap((service) => service.categories))];
    return c.json({
      data: categories.map((category, index) => ({ id: index + 1, category, description: category })),
    });
  });
