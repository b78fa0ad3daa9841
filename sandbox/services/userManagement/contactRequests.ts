import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { addContact, answerContactRequest } from '../../world/contacts.ts';
import { findUser } from '../../world/find.ts';
import { readRelation } from '../../world/relation.ts';

interface RequestDecision {
  /** Requests contain either this id or `notificationId`. */
  requestId: number;
  notificationId: number;
  accepted: boolean;
}

export const contactRequests = new Hono<Env>()
  .post('/social/sendRelationRequest', signedIn, (c) => {
    const { friendId, relation } = fieldsOf<{ friendId: number; relation: string }>(c.var.body);
    addContact(c.var.account, findUser(friendId), readRelation(relation));
    return emptyResponse(c);
  })

  .post('/social/acceptRelationRequest', signedIn, (c) => {
    const { requestId, notificationId, accepted } = fieldsOf<RequestDecision>(c.var.body);
    const { account } = c.var;
    const contact = state.contacts.find((one) => one.id === requestId && one.friendId === account.id);
    const notification = state.notifications.find(
      (one) => one.id === notificationId && one.accountId === account.id,
    );
    const senderId = contact?.accountId ?? notification?.data.userId ?? refuse(404, 'REQUEST_NOT_FOUND');
    answerContactRequest(account, { id: Number(senderId) }, accepted === true);
    return emptyResponse(c);
  });
