import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../../env.ts';
import { sendGroupMail } from '../../outbox.ts';
import { refuse } from '../../refuse.ts';
import { personShape } from '../../shapes/people.ts';
import { signedInBare } from '../../signedIn.ts';
import { contactsOf } from '../../world/contacts.ts';
import { findAccount, findGroup } from '../../world/find.ts';
import { kick, quit, remindOfPayment } from '../../world/members.ts';
import { assertOwner, statusOf } from '../../world/standing.ts';

/** Leaving, removing and reminding members. */
export const members = new Hono<Env>()
  .post('/sharingPost/quit', signedInBare, (c) => {
    const { joinerId, sharingPostId } = fieldsOf<{ joinerId: number; sharingPostId: number }>(c.var.body);
    if (Number(joinerId) !== c.var.account.id) refuse(403, 'USER_NOT_AUTHORIZED');
    quit(c.var.account, findGroup(sharingPostId));
    return done(c);
  })
  .post('/sharingPost/suspendJoiner', signedInBare, (c) => {
    const { joinerId, sharingPostId } = fieldsOf<{ joinerId: number; sharingPostId: number }>(c.var.body);
    kick(c.var.account, findGroup(sharingPostId), joinerId);
    return done(c);
  })
  .post('/paymentReminder', signedInBare, (c) => {
    const { receiver, sharingPostId } = fieldsOf<{ receiver: number; sharingPostId: number }>(c.var.body);
    const group = findGroup(sharingPostId);
    remindOfPayment(c.var.account, group, receiver);
    const text = `${c.var.account.name} asks you to pay your share. Without it you lose your slot.`;
    sendGroupMail(findAccount(receiver).email, group, text, c.req.url);
    return done(c);
  })

  /** Contacts of the owner whom the group might suit; from the other side, the owner whom one knows. */
  .get('/suggested/:id{[0-9]+}', signedInBare, (c) => {
    const group = findGroup(c.req.param('id'));
    const owner = findAccount(group.ownerId);
    if (c.req.query('byAdmin') === 'false') assertOwner(c.var.account, group);
    const people = contactsOf(owner).filter((one) => statusOf(one, group) === 'visitor');
    return c.json(people.map(personShape));
  });
