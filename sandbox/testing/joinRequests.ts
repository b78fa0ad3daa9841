import { NotificationType } from '@/stores/notifications/NotificationItem';
import { findAccount } from '../world/find';
import type { useSandbox } from './useSandbox';

/** Signs in an owner whose group somebody wants to join. `addRequest` adds a newer request like that one. */
export async function signInWithJoinRequest(sandbox: ReturnType<typeof useSandbox>) {
  const { notifications } = sandbox.state;
  const joinRequest = notifications.find(({ type }) => type === NotificationType.JOIN_REQUEST);
  if (!joinRequest) throw new Error('Nobody wants to join');
  await sandbox.signIn(findAccount(joinRequest.accountId).email);
  const addRequest = (id: number) =>
    notifications.push({
      ...joinRequest,
      id,
      createdAt: new Date(Date.now() + id).toJSON(),
      data: { ...joinRequest.data, sharingRequestId: id },
    });
  return { notifications, joinRequest, addRequest };
}
