import { Hono } from 'hono';
import { canEnterChat } from '../../chat/rooms.ts';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { sendGroupMail } from '../../outbox.ts';
import { refuse } from '../../refuse.ts';
import { personShape } from '../../shapes/people.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { contactsOf } from '../../world/contacts.ts';
import { findAccount, findGroup } from '../../world/find.ts';
import { kick, quit, remindOfPayment } from '../../world/members.ts';
import { statusOf } from '../../world/standing.ts';

export const members = new Hono<Env>()
  .post('/sharingPost/quit', signedInWithBareToken, (c) => {
    const { joinerId, sharingPostId } = fieldsOf<{ joinerId: number; sharingPostId: number }>(c.var.body);
    if (Number(joinerId) !== c.var.account.id) refuse(403, 'USER_NOT_AUTHORIZED');
    quit(c.var.account, findGroup(sharingPostId));
    return emptyResponse(c);
  })
  .post('/sharingPost/suspendJoiner', signedInWithBareToken, (c) => {
    const { joinerId, sharingPostId } = fieldsOf<{ joinerId: number; sharingPostId: number }>(c.var.body);
    kick(c.var.account, findGroup(sharingPostId), joinerId);
    return emptyResponse(c);
  })
  .post('/paymentReminder', signedInWithBareToken, (c) => {
    const { receiver, sharingPostId } = fieldsOf<{ receiver: number; sharingPostId: number }>(c.var.body);
    const group = findGroup(sharingPostId);
    remindOfPayment(c.var.account, group, receiver);
    const text = `${c.var.account.name} asks you to pay your share. Without it you lose your slot.`;
    sendGroupMail(findAccount(receiver).email, group, text, c.req.url);
    return emptyResponse(c);
  })

  /** Contacts of the user who aren't in the group. */
  .get('/suggested/:id{[0-9]+}', signedInWithBareToken, (c) => {
    const group = findGroup(c.req.param('id'));
    if (!canEnterChat(c.var.account.id, group.id)) refuse(403, 'USER_NOT_AUTHORIZED');
    const people = contactsOf(c.var.account).filter((one) => statusOf(one, group) === 'visitor');
    return c.json(people.map(personShape));
  });
