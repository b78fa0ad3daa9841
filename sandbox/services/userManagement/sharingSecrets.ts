import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { sendGroupMail } from '../../outbox.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findAccount, findGroup } from '../../world/find.ts';
import { groupNotificationData } from '../../world/notificationData.ts';
import { notify } from '../../world/notify.ts';
import { membersOf } from '../../world/standing.ts';
import {
  canSeeSecret,
  judgeSecret,
  readSecret,
  saveSecret,
  secretOf,
  secretStatusOf,
} from '../../world/vault.ts';
import { isEmail } from './isEmail.ts';

export const sharingSecrets = new Hono<Env>()
  .get('/sharing/secrets/sharingPostHasSecret/:id{[0-9]+}', signedIn, (c) =>
    c.json(Boolean(secretOf(findGroup(c.req.param('id'))))),
  )

  .get('/sharing/secrets/getSecrets/:id{[0-9]+}', signedIn, (c) =>
    c.json(readSecret(c.var.account, findGroup(c.req.param('id')))),
  )

  .post('/sharing/secrets/setSecrets', signedIn, (c) => {
    const input = fieldsOf<{ sharingPostId: string; secret: string; secretType: string }>(c.var.body);
    saveSecret(c.var.account, findGroup(input.sharingPostId), input.secret ?? '', input.secretType);
    return emptyResponse(c);
  })

  .get('/sharing/secrets/getSharingSecretsPostJoiners/:id{[0-9]+}', signedIn, (c) => {
    const group = findGroup(c.req.param('id'));
    if (!canSeeSecret(c.var.account, group)) refuse(403, 'USER_NOT_AUTHORIZED');
    const verdicts = secretOf(group)?.verdicts ?? {};
    const joiners = membersOf(group).map(({ accountId }) => findAccount(accountId));
    return c.json(
      joiners.map((joiner) => {
        const verdict = verdicts[joiner.id];
        return {
          id: joiner.id,
          name: joiner.name,
          surname: joiner.surname,
          joinerStatus: canSeeSecret(joiner, group) ? 'AUTHORIZED' : 'NOT_AUTHORIZED',
          // The typo is part of the API.
          ...(verdict && { secretStatus: verdict.status, latstUpdate: verdict.at }),
        };
      }),
    );
  })

  .post('/sharing/secrets/getStatus', signedIn, (c) => {
    const { body } = c.var;
    if (!Array.isArray(body)) refuse(400, 'INVALID_IDS');
    const groups = state.groups.filter(({ id }) => body.map(Number).includes(id));
    return c.json(Object.fromEntries(groups.map((group) => [group.id, secretStatusOf(group)])));
  })

  .post('/sharing/secrets/markSecretStatus/:id{[0-9]+}/:verdict', signedIn, (c) => {
    judgeSecret(c.var.account, findGroup(c.req.param('id')), c.req.param('verdict'));
    return emptyResponse(c);
  })

  /** For services that invite members by email: sends the member's address to the group's owner. */
  .post('/sharing/secrets/handleJoinerEmail', signedIn, (c) => {
    const { email = '', sharingPostId } = fieldsOf<{ email: string; sharingPostId: string }>(c.var.body);
    const { account } = c.var;
    const group = findGroup(sharingPostId);
    if (!canSeeSecret(account, group)) refuse(403, 'USER_NOT_AUTHORIZED');
    if (!isEmail(email)) refuse(400, 'INVALID_EMAIL');
    state.joinerEmails = state.joinerEmails.filter(
      (one) => one.groupId !== group.id || one.accountId !== account.id,
    );
    state.joinerEmails.push({ groupId: group.id, accountId: account.id, email });
    notify(group.ownerId, 'Admin\\JoinerEmailSaved', groupNotificationData(group, account));
    const text = `${account.name} would like to be invited at ${email}.`;
    sendGroupMail(findAccount(group.ownerId).email, group, text, c.req.url);
    return emptyResponse(c);
  })
  .get('/sharing/secrets/hasEmailBeenSentToAdmin/:id{[0-9]+}', signedIn, (c) => {
    const group = findGroup(c.req.param('id'));
    return c.json(
      state.joinerEmails.some((one) => one.groupId === group.id && one.accountId === c.var.account.id),
    );
  });
