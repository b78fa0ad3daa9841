import { Hono } from 'hono';
import { isConnected } from '../../chat/rooms.ts';
import { MAX_MESSAGE_LENGTH, sendMessage } from '../../chat/sendMessage.ts';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findAccount, findGroup } from '../../world/find.ts';
import { assertOwner } from '../../world/standing.ts';

const ONLINE_MS = 5 * 60 * 1000;

/** Chat endpoints that need no WebSocket. */
export const chatInfo = new Hono<Env>()
  .get('/chatInfo/isAdminOnline', signedIn, (c) => {
    const { id, lastSession } = findAccount(c.req.query('adminId'));
    return c.json(isConnected(id) || Date.parse(lastSession ?? '') > Date.now() - ONLINE_MS);
  })

  /** Pins the owner's welcome message to the top of a new group's chat. */
  .post('/chatInfo/firstMessage', signedIn, (c) => {
    const { sharingPostId, message } = fieldsOf<{ sharingPostId: number; message: string }>(c.var.body);
    const group = findGroup(sharingPostId);
    assertOwner(c.var.account, group);
    if (!message?.trim() || message.length > MAX_MESSAGE_LENGTH) refuse(400, 'INVALID_MESSAGE');
    state.chatPins[group.id] = sendMessage(c.var.account, group, message).id;
    return emptyResponse(c);
  });
