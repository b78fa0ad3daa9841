import { randomUUID } from 'node:crypto';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { Relation } from '../seeds/catalogue.ts';
import type { Group, Invite } from '../seeds/groups.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from './find.ts';
import { newId } from './newId.ts';
import { groupNotificationData } from './notificationData.ts';
import { notify, removeRequestNotification } from './notify.ts';
import { addMembership, assertOpenTo } from './requests.ts';
import { assertOwner, freeSlots, isActive, isSameMarket, statusOf } from './standing.ts';

const RECOMMENDATION = 'GroupRecommended';

export const inviteOf = (account: Pick<Account, 'id'>, group: Group): Invite | undefined =>
  state.invites.find((one) => one.accountId === account.id && one.groupId === group.id);

/** Whether the sender has invited the guest, or recommended the group, before. */
const wasInvitedBy = (guest: Account, group: Group, sender: Account): boolean =>
  group.ownerId === sender.id
    ? Boolean(inviteOf(guest, group))
    : state.notifications.some(
        ({ accountId, type, data }) =>
          accountId === guest.id &&
          type.endsWith(RECOMMENDATION) &&
          data.userId === sender.id &&
          data.sharingPostId === group.id,
      );

export const isInvitable = (guest: Account, group: Group, sender: Account): boolean =>
  isActive(group) &&
  freeSlots(group) > 0 &&
  !(group.isHidden && group.ownerId !== sender.id) &&
  isSameMarket(guest, group) &&
  statusOf(guest, group) === 'visitor' &&
  !wasInvitedBy(guest, group, sender);

/** Invitations of the owner let the guest in. Those of other people only recommend the group. */
export function inviteToGroup(
  sender: Account,
  group: Group,
  guestId: unknown,
  relation: Relation | null = null,
): void {
  const guest = findAccount(guestId);
  assertOpenTo(guest, group);
  const status = statusOf(guest, group);
  if (status !== 'visitor' && status !== 'ended') refuse(409, 'USER_ALREADY_IN_GROUP');
  if (wasInvitedBy(guest, group, sender)) refuse(409, 'USER_ALREADY_INVITED');
  if (group.ownerId !== sender.id) {
    if (group.isHidden) refuse(409, 'SHARING_POST_HIDDEN');
    notify(guest.id, RECOMMENDATION, groupNotificationData(group, sender));
    return;
  }
  const id = newId();
  state.invites.push({
    id,
    groupId: group.id,
    accountId: guest.id,
    relation,
    createdAt: new Date().toISOString(),
  });
  const data = { ...groupNotificationData(group, sender), sharingRequestId: id, sharingInviteId: id };
  notify(guest.id, 'Joiner\\NewSharingInvite', data);
}

function findInvite(guest: Account, inviteId: unknown): Invite {
  const invite = state.invites.find((one) => one.id === Number(inviteId) && one.accountId === guest.id);
  if (!invite) refuse(404, 'INVITE_NOT_FOUND');
  return invite;
}

function deleteInvite(invitation: Invite): void {
  state.invites = state.invites.filter((one) => one !== invitation);
  removeRequestNotification(invitation.id);
}

/** Invited people need no approval and continue with the payment. */
export function acceptInvite(guest: Account, inviteId: unknown): void {
  const invitation = findInvite(guest, inviteId);
  const group = findGroup(invitation.groupId);
  assertOpenTo(guest, group);
  const relation = invitation.relation ?? group.relation;
  addMembership(guest, group, { status: 'inside', relation, wasInvited: true, promoTag: null });
  deleteInvite(invitation);
}

export const declineInvite = (guest: Account, inviteId: unknown): void =>
  deleteInvite(findInvite(guest, inviteId));

/** Token of the group's invitation link, created on first use. */
export function inviteLinkToken(owner: Account, group: Group): string {
  assertOwner(owner, group);
  const existing = Object.entries(state.inviteTokens).find(([, groupId]) => groupId === group.id)?.[0];
  const token = existing ?? randomUUID();
  state.inviteTokens[token] = group.id;
  return token;
}

/** Invites the user, unless they have joined the group already or can't join it. */
export function inviteByLink(guest: Account, token: string): void {
  const group = findGroup(state.inviteTokens[token]);
  const status = statusOf(guest, group);
  if ((status !== 'visitor' && status !== 'ended') || inviteOf(guest, group)) return;
  if (!isSameMarket(guest, group)) return;
  state.invites.push({
    id: newId(),
    groupId: group.id,
    accountId: guest.id,
    relation: null,
    createdAt: new Date().toISOString(),
  });
}
