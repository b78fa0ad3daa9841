import { readPhoneNumbers } from '@/device/phoneBook';
import { isDismissal } from '@/device/social/isDismissal';
import { trackPresence } from '@/device/trackPresence';
import { withQuery } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { failureKind, isError, toResult } from '@/services/AppError';
import { currentToken, legacyFetch } from '@/services/legacyFetch';
import { invalidate } from '@/services/sharedCache';
import { prepareFacebook, prepareGoogleContacts } from '@/stores/auth/socialSignIn';
import { isInOnboarding } from './findFriends';
import type { ImportContact, ImportProviderInfo, ImportSource } from './ImportProvider';

const PAGE_SIZE = 10;

/** Provider names in the format of the service. */
const providerNames = { google: 'Google', facebook: 'Facebook', phone_book: 'Phone_book' };

/** These endpoints expect the token without the "Bearer" prefix. */
const headers = () => ({ Authorization: currentToken() });

const get = <ResponseBody>(path: string) =>
  legacyFetch.ums(path, { headers: headers() }) as Promise<ResponseBody>;

const send = <ResponseBody>(path: string, body: unknown) =>
  legacyFetch.ums(path, {
    method: 'POST',
    headers: { ...headers(), 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }) as Promise<ResponseBody>;

/** Default values for fields that the service omits. */
const countsOf = (response: Partial<ImportProviderInfo> | null | undefined): ImportProviderInfo => ({
  addableUsers: 0,
  invitableUsers: 0,
  canShowAddAll: false,
  canShowInviteAll: false,
  ...response,
});

export const getImportProviderInfo = async (provider: ImportSource): Promise<ImportProviderInfo> =>
  countsOf(await get(withQuery('social/getImportProviderInfo', { provider: providerNames[provider] })));

const contactOf = (row: Partial<ImportContact>): ImportContact => ({
  fullname: '',
  isRegistered: false,
  alreadyAdded: false,
  alreadyInvited: false,
  phones: [],
  ...row,
});

/** Loads a page of a provider's contacts. `q` filters them by name. */
export async function getSocialContacts(
  provider: ImportSource,
  page: number,
  q?: string,
): Promise<ImportContact[]> {
  const path = q ? 'social/importSearch' : 'social/v2/getSocialContacts';
  const parameters = { q: q || undefined, provider: providerNames[provider], page, size: PAGE_SIZE };
  const rows = await get<Partial<ImportContact>[] | null>(withQuery(path, parameters));
  return (rows ?? []).map(contactOf);
}

/** Whether the user has added anyone from the phone's contacts. False if the service doesn't answer. */
export async function hasAddedPhoneContacts(): Promise<boolean> {
  const [, contacts] = await toResult(withTimeout(getSocialContacts('phone_book', 0)));
  return contacts?.some(({ alreadyAdded }) => alreadyAdded) ?? false;
}

const source = () => (isInOnboarding() ? 'OnBoarding' : 'ContactsPage');

const lookups = {
  google: { path: 'social/v2/findGoogleContacts', signIn: prepareGoogleContacts },
  facebook: { path: 'social/v2/findFacebookContacts', signIn: prepareFacebook },
};

/**
 * Sends the data with which the service finds contacts. If there is no response, checks whether the service
 * has found contacts anyway.
 */
async function lookUp(provider: ImportSource, path: string, overrides: object): Promise<ImportProviderInfo> {
  const [failure, counts] = await toResult(
    send<ImportProviderInfo>(path, { ...overrides, source: source() }),
  );
  if (!failure) return countsOf(counts);
  if (failureKind(failure) !== 'unanswered') throw failure;
  const providerInfo = await getImportProviderInfo(provider);
  if (providerInfo.addableUsers + providerInfo.invitableUsers === 0) throw failure;
  return providerInfo;
}

/**
 * Lets the service import the contacts from a provider. Resolves with the numbers of contacts to add and to
 * invite, or with undefined if the user closes the provider's window or leaves the page. Rejects on all other
 * errors.
 */
export async function connectImportProvider(provider: ImportSource): Promise<ImportProviderInfo | undefined> {
  const isPresent = trackPresence();
  if (provider === 'phone_book') {
    const phones = await readPhoneNumbers();
    return isPresent() ? lookUp(provider, 'social/findMobileContactInfo', { phones }) : undefined;
  }
  const { path, signIn } = lookups[provider];
  const access = await signIn();
  if (isError(access)) {
    if (isDismissal(access.__e__.failure)) return undefined;
    throw access;
  }
  if (!isPresent()) return undefined;
  return lookUp(provider, path, { token: access.socialAccessToken }).finally(() =>
    invalidate('/getUserInfo'),
  );
}

/** Sends contact requests to Mivelo users, and e-mails to the other contacts. */
export const inviteContacts = (contacts: readonly ImportContact[]): Promise<unknown> =>
  send(
    'social/inviteContacts',
    contacts.map(({ userId, fullname, image, isRegistered, socialContactId, trust }) => ({
      friendId: userId ?? socialContactId,
      fullname,
      image,
      isRegistered,
      socialContactId,
      trust,
      // The service expects this for invitations, also from the contacts page.
      source: 'OnBoarding',
    })),
  );

/**
 * Adds all Mivelo users, or invites all other contacts. The service applies this to the provider of the last
 * `getImportProviderInfo` request.
 */
export const inviteAllImportContacts = (registered: boolean): Promise<unknown> =>
  send('social/inviteAllImportContacts', { registered });
