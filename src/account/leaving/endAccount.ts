import { biometricLogin } from '@/device/biometricLogin';
import { lastUser } from '@/device/lastUser';
import { registeredFlag } from '@/device/registeredFlag';
import { address } from '@/lib/address';
import { type ErrorValue, failureKind, isError } from '@/services/AppError';
import { retentionClient, umsClient } from '@/services/clients';
import { AppShellStore } from '@/stores/AppShellStore';
import { part } from '@/stores/auth/signOut';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';

/** Whose account is gone isn't greeted any more, and no PIN or finger is asked for it. */
async function forgetOnDevice(userId: number): Promise<void> {
  const removals = await Promise.allSettled([
    registeredFlag.remove(),
    biometricLogin.forget(String(userId)),
    lastUser.forget(),
  ]);
  for (const removal of removals) {
    if (removal.status === 'rejected') console.error('The device still knows the user', removal.reason);
  }
}

/** Undefined when nobody says. */
async function isGone(userId: number): Promise<boolean | undefined> {
  const record = await umsClient.get('getUserInfo');
  if (!isError(record)) return false;
  if (failureKind(record) !== 'unauthorised') return undefined;
  // Whoever was signed out elsewhere is refused, too. Whether there is such a user can be asked without a session.
  const path = address`/referral_promo/isReferrerIdValid/${userId}`;
  const isUser = await retentionClient.get<boolean>(path, null);
  return isError(isUser) ? undefined : isUser === false;
}

async function sayGoodbye(userId: number): Promise<void> {
  await forgetOnDevice(userId);
  await AppShellStore.clearStorage();
  // Not before: the sign-out takes every message off the screen.
  ToastStore.showWhileMuted(() => ToastStore.success('DeleteAccountModal.delete'));
}

/** Whether it may have happened. A browser sends again by itself when the connection breaks: the service knows nobody then. */
const isOpen = (failure: ErrorValue): boolean =>
  ['unanswered', 'unauthorised'].includes(failureKind(failure));

/**
 * Sends what may delete the account, and says goodbye when it did, also when its answer got lost. Gives the answer of a
 * request that has deleted nothing yet; nothing when the account is gone, or when it was said why it isn't. `failureText`
 * names the text in "Error" for that. `lost` takes the place of an answer that got lost and was about no deletion.
 */
export async function endAccount<Reply>(
  request: Promise<Reply | ErrorValue>,
  isEnd: (reply: Reply) => boolean,
  failureText: string,
  lost?: Reply,
): Promise<Reply | undefined> {
  const userId = UserStore.user.id ?? 0;
  const [reply, hasEnded] = await part(async () => {
    const answer = await request;
    const isDone = isError(answer) ? isOpen(answer) && (await isGone(userId)) : isEnd(answer);
    if (isDone) await sayGoodbye(userId);
    return [answer, isDone] as const;
  });
  if (hasEnded) return undefined;
  if (!isError(reply)) return reply;
  if (lost && hasEnded === false && failureKind(reply) === 'unanswered') return lost;
  if (hasEnded === undefined) ToastStore.error('DeleteAccountModal.unknown');
  else if (failureKind(reply) === 'unauthorised') void AppShellStore.endExpiredSession();
  else ToastStore.failure(reply, failureText);
  return undefined;
}
