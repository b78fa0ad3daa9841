import { hasUnsavedInput } from '@/device/unsavedInput';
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

export const pushActionTypes: readonly string[] = Object.values(NotificationType);

/** Parses the data of a push notification. They come from outside the app, so invalid values are dropped. */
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

export function openFeed(data: unknown): void {
  const tab = pushActionTypes.includes(readPush(data).type) ? 'requests' : 'notifications';
  followIncomingLink(() => {
    // An open dialog would cover the feed.
    if (NavigationStore.stack(`/feed/${tab}`)) ModalStore.idleAll();
  });
}

export async function runPushAction(action: RequestAction, data: unknown): Promise<boolean> {
  const { id, canBeAnswered, ...request } = readPush(data);
  if (id === undefined || !canBeAnswered) return false;
  // The notification may have arrived while the user was typing on the page.
  const canLeavePage = () => !hasUnsavedInput();
  if (!(await handleRequestAction({ ...request, id, action, canLeavePage }))) return false;
  // Confirms the answer, unless a dialog already does. In the feed, the card disappears instead.
  if (!ModalStore.isPending('standard')) ToastStore.success(`Request.${action}`);
  return true;
}

export async function openPushNotification(actionId: string | undefined, data: unknown): Promise<void> {
  // The app may be showing the same notification.
  SnackbarStore.closeSnackbar();
  const isAnswer = (actionId === 'accept' || actionId === 'decline') && readPush(data).canBeAnswered;
  // Signed-out users find the request after the next sign-in.
  if (isAnswer && session.token) await runPushAction(actionId, data);
  else openFeed(data);
}
