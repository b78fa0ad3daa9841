import { isDismissal } from '@/device/social/isDismissal';
import { withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { type ErrorValue, isError, serverMessage } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { makeStale } from '@/services/sharedData';
import { prepareFacebook, prepareGoogleContacts } from './auth/socialSignIn';
import { ToastStore } from './ToastStore';

/** Somebody from the address book who is on Mivelo. */
interface FoundUser {
  userId: number;
  provider: string;
}

const refusals = [
  'FACEBOOK_ID_ALREADY_CONNECTED',
  'IMPORT_LIMITER_EXCEPTION_FACEBOOK',
  'GOOGLE_ID_ALREADY_CONNECTED',
  'IMPORT_LIMITER_EXCEPTION_GOOGLE',
] as const;

function tellRefusal(failure: ErrorValue): false {
  const code = refusals.find((one) => serverMessage(failure)?.includes(one));
  return code
    ? ToastStore.error(`SocialMergeErrors.${code}`)
    : ToastStore.failure(failure, 'SocialMerge.genericError');
}

/** The people whom the user knows. */
export const ContactStore = createStore(
  class ContactStore extends BaseStore {
    connectGoogle(): Promise<boolean> {
      return this.connect('findGoogleContacts', prepareGoogleContacts);
    }

    connectFacebook(): Promise<boolean> {
      return this.connect('findFacebookContacts', prepareFacebook);
    }

    /**
     * Links the user's account with a provider, and asks everybody from the address book there who is on Mivelo to become a
     * contact. Says itself why it didn't work; a person who closes the provider's window knows.
     */
    private async connect(lookup: string, signIn: typeof prepareFacebook): Promise<boolean> {
      const access = await signIn();
      if (isError(access)) {
        return isDismissal(access.__e__.failure) ? false : ToastStore.error('SocialMerge.genericError');
      }
      const path = withQuery(lookup, { token: access.socialAccessToken });
      const found = await umsClient.post<FoundUser[]>(path, {});
      if (isError(found)) return tellRefusal(found);
      makeStale('/getUserInfo');
      const people = Object.values(found ?? {});
      if (people.length === 0) return ToastStore.error('SocialMergeErrors.NO_SOCIAL_CONTACTS');
      const asked = await umsClient.post(
        'createRelations',
        people.map(({ userId, provider }) => ({
          friendId: userId,
          relation: null,
          socialProvider: provider,
        })),
      );
      if (isError(asked)) return ToastStore.failure(asked, 'SocialMerge.genericError');
      makeStale('/social/v2/contacts');
      return true;
    }
  },
);
