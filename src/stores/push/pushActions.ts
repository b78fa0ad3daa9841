import { parseId } from '@/lib/parseId';
import { session } from '@/services/session';
import { followIncomingLink } from '../confirmDiscard';
import { ModalStore } from '../ModalStore';
import { NavigationStore } from '../NavigationStore';
import type { RequestAction } from '../notifications/answerRequest';
import { handleRequestAction } from '../notifications/handleRequestAction';
import { NotificationType } from '../notifications/NotificationItem';
import { SnackbarStore } from '../SnackbarStore';
import { ToastStore } from '../ToastStore';

/** What a message may ask that a yes or no answers. */
export const pushActionTypes: readonly string[] = Object.values(NotificationType);

/** What a push message brings besides its text. It comes from outside: each part is read for itself, or left out. */
export function readPush(data: unknown) {
  const { text, notificationType, notificationId, ...references } = Object(data);
  const id = parseId(notificationId);
  return {
    id,
    type: typeof notificationType === 'string' ? notificationType : '',
    text: typeof text === 'string' ? text.trim() : '',
    canBeAnswered: id !== undefined && pushActionTypes.includes(notificationType),
    sharingRequestId: parseId(references.sharingRequestId),
    sharingInviteId: parseId(references.sharingInviteId),
    sharingPostId: parseId(references.sharingPostId),
    userId: parseId(references.userId),
  };
}

/** Opens the feed for what a message tells: where it can be answered, if it asks for that. */
export function openFeed(data: unknown): void {
  const place = pushActionTypes.includes(readPush(data).type) ? 'requests' : 'notifications';
  followIncomingLink(() => {
    // A dialog would stand before it.
    if (NavigationStore.stack(`/feed/${place}`)) ModalStore.idleAll();
  });
}

/** Answers the request that a message brought. Gives whether the service took the answer. */
export async function runPushAction(action: RequestAction, data: unknown): Promise<boolean> {
  const { id, canBeAnswered, ...request } = readPush(data);
  if (id === undefined || !canBeAnswered || !(await handleRequestAction({ ...request, id, action })))
    return false;
  // There is no card that goes away, as there is in the feed.
  if (!ModalStore.isPending('standard')) ToastStore.success(`Request.${action}`);
  return true;
}

/** The user has pressed a message among those of the phone, or one of its buttons. */
export async function openPushNotification(actionId: string | undefined, data: unknown): Promise<void> {
  // It may show in the app as well.
  SnackbarStore.closeSnackbar();
  const isAnswer = (actionId === 'accept' || actionId === 'decline') && readPush(data).canBeAnswered;
  // Whoever has signed out finds the request after the next sign-in.
  if (isAnswer && session.token) await runPushAction(actionId, data);
  else openFeed(data);
}
