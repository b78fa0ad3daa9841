import { Hono } from 'hono';
import { sendMessage } from '../../chat/sendMessage.ts';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { sendSms } from '../../outbox.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import { HOUR } from '../../seeds/time.ts';
import { fullName } from '../../shapes/people.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findAccount, findGroup, serviceOf } from '../../world/find.ts';
import { groupNotificationData } from '../../world/notificationData.ts';
import { notify } from '../../world/notify.ts';
import { isMember } from '../../world/standing.ts';

/** Time for the owner to help before the member may request a refund. */
const RESPONSE_TIME = 12 * HOUR;

const alertOf = ({ id }: Account, groupId: unknown) =>
  state.refundAlerts.findLast((one) => one.accountId === id && one.groupId === Number(groupId));

/** Members must alert the group's owner, and give them time to help, before they can request a refund. */
export const refundUltimatum = new Hono<Env>()
  .get('/getRefundUltimatumStep', signedIn, (c) => {
    const groupId = c.req.query('sharingPostId');
    // Only members can alert the owner, so others may request a refund at once.
    if (!isMember(c.var.account, findGroup(groupId))) return c.text('ASK_REFUND');
    const alert = alertOf(c.var.account, groupId);
    if (!alert) return c.text('SEND_ULTIMATUM');
    return c.text(Date.parse(alert.at) > Date.now() - RESPONSE_TIME ? 'WAITING_ADMIN' : 'ASK_REFUND');
  })

  .post('/sendRefundUltimatum', signedIn, (c) => {
    const { account } = c.var;
    const { sharingPostId, messageText } = fieldsOf<{ sharingPostId: number; messageText: string }>(
      c.var.body,
    );
    const group = findGroup(sharingPostId);
    if (!isMember(account, group)) refuse(403, 'USER_NOT_AUTHORIZED');
    if (!messageText?.trim()) refuse(400, 'INVALID_MESSAGE');
    if (alertOf(account, group.id)) refuse(409, 'ULTIMATUM_ALREADY_SENT');
    const at = new Date().toISOString();
    state.refundAlerts.push({ accountId: account.id, groupId: group.id, message: messageText, at });
    notify(group.ownerId, 'Admin\\RefundUltimatum', {
      ...groupNotificationData(group, account),
      message: messageText,
    });
    sendMessage(account, group, messageText);
    const owner = findAccount(group.ownerId);
    if (owner.cellphone)
      sendSms(owner.cellphone, `${fullName(account)} needs help with ${group.title}`, messageText);
    return emptyResponse(c);
  })

  /** The latest unread alert from a person who is still a member. */
  .get('/lastAdminRefundUltimatumNotification', signedIn, (c) => {
    const lastAlert = state.notifications.find(
      (notification) =>
        notification.accountId === c.var.account.id &&
        !notification.read &&
        notification.type.endsWith('RefundUltimatum') &&
        isMember(findAccount(notification.data.userId), findGroup(notification.data.sharingPostId)),
    );
    if (!lastAlert) return c.json(null);
    const { sharingPostId, userId, message } = lastAlert.data;
    return c.json({
      notificationId: lastAlert.id,
      sharingPostId,
      joinerFullName: fullName(findAccount(userId)),
      message,
      serviceName: serviceOf(findGroup(sharingPostId)).name,
    });
  });
