import { isDismissal } from '@/device/social/isDismissal';
import { trackPresence } from '@/device/trackPresence';
import { withQuery } from '@/lib/urls';
import { type ErrorValue, isError, serverMessage, toResult } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { invalidateContacts } from '@/services/relations';
import { hasSentRequest } from '@/services/sendRelationRequest';
import { invalidate } from '@/services/sharedCache';
import type { prepareFacebook } from '../auth/socialSignIn';
import { ToastStore } from '../ToastStore';

interface FoundUser {
  userId: number;
  provider: string;
}

const refusalCodes = [
  'FACEBOOK_ID_ALREADY_CONNECTED',
  'IMPORT_LIMITER_EXCEPTION_FACEBOOK',
  'GOOGLE_ID_ALREADY_CONNECTED',
  'IMPORT_LIMITER_EXCEPTION_GOOGLE',
] as const;

function showRefusal(failure: ErrorValue): false {
  const code = refusalCodes.find((one) => serverMessage(failure)?.includes(one));
  return code
    ? ToastStore.error(`SocialMergeErrors.${code}`)
    : ToastStore.failure(failure, 'SocialMerge.genericError');
}

/**
 * Links a third-party account, and sends a contact request to everybody in its address book who uses Mivelo.
 * Shows an error message on failure, unless the user has cancelled.
 */
export async function linkAccount(lookupPath: string, signIn: typeof prepareFacebook): Promise<boolean> {
  const isPresent = trackPresence();
  const access = await signIn();
  if (!isPresent()) return false;
  if (isError(access)) {
    return isDismissal(access.__e__.failure) ? false : ToastStore.error('SocialMerge.genericError');
  }
  const path = withQuery(lookupPath, { token: access.socialAccessToken });
  const foundUsers = await umsClient.post<FoundUser[]>(path, {});
  if (isError(foundUsers)) return showRefusal(foundUsers);
  invalidate('/getUserInfo');
  if (!isPresent()) return false;
  const people = Object.values(foundUsers ?? {});
  const [firstPerson] = people;
  if (!firstPerson) return ToastStore.error('SocialMergeErrors.NO_SOCIAL_CONTACTS');
  const request = umsClient.post(
    'createRelations',
    people.map(({ userId, provider }) => ({
      friendId: userId,
      relation: null,
      socialProvider: provider,
    })),
  );
  const [failure, refusal] = await toResult(confirmChange(request, () => hasSentRequest(firstPerson.userId)));
  if (failure || isError(refusal)) return ToastStore.failure(failure ?? refusal, 'SocialMerge.genericError');
  invalidateContacts();
  return true;
}
