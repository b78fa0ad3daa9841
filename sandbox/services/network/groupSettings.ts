import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { groupPage } from '../../shapes/groupPage.ts';
import { storedPath } from '../../shapes/pictures.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { storePicture } from '../../uploads.ts';
import { closeGroup, endGroup, reopenGroup } from '../../world/closing.ts';
import { findGroup, planOf } from '../../world/find.ts';
import { assertOwner, promisedSlots } from '../../world/standing.ts';
import { readWrapper } from '../../wrapper.ts';

interface GroupUpdate {
  /** Title and description as JSON, sent as a separate form part. */
  wrapper: File | string;
  sharingPostId: string;
  totalSlots: string;
  isPublic: string;
  changeCover: string;
  file: File;
  coverLink: string;
}

export const groupSettings = new Hono<Env>()
  .post('/sharingPost/update', signedInWithBareToken, async (c) => {
    const input = fieldsOf<GroupUpdate>(c.var.body);
    const group = findGroup(input.sharingPostId);
    const plan = planOf(group);
    assertOwner(c.var.account, group);
    if (!c.var.account.risk.updateGroup) refuse(403, 'USER_NOT_AUTHORIZED');

    const isPublic = input.isPublic === undefined ? group.isPublic : input.isPublic === 'true';
    if (isPublic && !group.isPublic && !plan.visibilityUpdatable) refuse(400, 'VISIBILITY_NOT_UPDATABLE');
    const totalSlots = input.totalSlots === undefined ? group.totalSlots : Number(input.totalSlots);
    if (
      !Number.isInteger(totalSlots) ||
      totalSlots < Math.max(1, promisedSlots(group)) ||
      totalSlots > plan.totalSlots
    ) {
      refuse(400, 'INVALID_SLOTS');
    }
    const { title = group.title, description = group.description } = await readWrapper(input.wrapper);
    if (!title.trim()) refuse(400, 'INVALID_TITLE');
    const changes = { title: title.trim(), description, totalSlots, isPublic };
    if (input.changeCover === 'true') {
      const image = input.file ? await storePicture(input.file) : storedPath(input.coverLink ?? '');
      Object.assign(changes, { image: image || group.image });
    }
    Object.assign(group, changes);
    return c.json(groupPage(group, c.var.account));
  })

  .post('/sharingPost/suspendPost', signedInWithBareToken, (c) => {
    closeGroup(c.var.account, findGroup(c.var.body));
    return emptyResponse(c);
  })
  .post('/sharingPost/reActivatePost', signedInWithBareToken, (c) => {
    reopenGroup(c.var.account, findGroup(c.var.body));
    return emptyResponse(c);
  })

  /** The owner confirms that a custom group may be shared, or declines and ends the group. */
  .post('/sharingPost/validateSharingPost', signedInWithBareToken, (c) => {
    const notification = state.notifications.find(({ id }) => id === Number(c.req.query('notificationId')));
    if (notification?.accountId !== c.var.account.id) refuse(404, 'NOTIFICATION_NOT_FOUND');
    const group = findGroup(notification.data.sharingPostId);
    assertOwner(c.var.account, group);
    if (c.req.query('declined') === 'true') endGroup(group);
    else group.isVerified = true;
    state.notifications = state.notifications.filter((one) => one !== notification);
    return emptyResponse(c);
  });
