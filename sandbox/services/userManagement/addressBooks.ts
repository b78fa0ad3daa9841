import { type Context, Hono } from 'hono';
import { limitAttempts } from '../../attempts.ts';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { pageOf } from '../../paging.ts';
import { matches } from '../../plainText.ts';
import { refuse } from '../../refuse.ts';
import type { SocialPerson } from '../../seeds/access.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { ImportedContact } from '../../seeds/contacts.ts';
import { fullName } from '../../shapes/people.ts';
import { pictureOf } from '../../shapes/pictures.ts';
import { type SignedInEnv, signedIn, signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { addressBookOf, inviteContact, isAdded, isInvited, saveContacts } from '../../world/addressBook.ts';
import { findAccount } from '../../world/find.ts';
import { trustOf } from '../../world/missions.ts';
import { findSocialPerson, socialIdFields } from './socialPeople.ts';

type SignedInContext = Context<Env & SignedInEnv>;

/**
 * Links the account with a social profile in order to import its contacts. Doesn't enable the social log-in.
 * Keeps an existing link, and refuses profiles that are linked to another account.
 */
function linkSocialProfile(
  account: Account,
  provider: SocialPerson['provider'],
  token: unknown,
): SocialPerson {
  const person = findSocialPerson(provider, token) ?? refuse(400, 'INVALID_TOKEN');
  const field = socialIdFields[provider];
  if (state.accounts.some((one) => one !== account && one[field] === person.id))
    refuse(409, `${provider}_ID_ALREADY_CONNECTED`);
  const message = `IMPORT_LIMITER_EXCEPTION_${provider}`;
  limitAttempts(`${message} ${account.id}`, { allowed: 5, minutes: 180, message });
  account[field] ??= person.id;
  return person;
}

/** Older response format, which contains only contacts with an account. */
const registeredContacts = (c: SignedInContext, provider: SocialPerson['provider']) => {
  const { account } = c.var;
  const { knows } = linkSocialProfile(account, provider, c.req.query('token'));
  return c.json(knows.filter((id) => id !== account.id).map((userId) => ({ userId, provider })));
};

type Provider = ImportedContact['provider'];

const providerOf = (c: Context): Provider =>
  (['GOOGLE', 'FACEBOOK', 'PHONE_BOOK'] as const).find(
    (one) => one === c.req.query('provider')?.toUpperCase(),
  ) ?? refuse(400, 'INVALID_PROVIDER');

function foundBy(account: Account, provider: Provider) {
  const entries = addressBookOf(account, provider);
  return {
    addableUsers: entries.filter((one) => one.person && !isAdded(account, one)).length,
    invitableUsers: entries.filter((one) => !one.person && !isInvited(one)).length,
  };
}

function infoOf(account: Account, provider: Provider) {
  const found = foundBy(account, provider);
  return { ...found, canShowAddAll: found.addableUsers > 0, canShowInviteAll: found.invitableUsers > 0 };
}

const importContacts = (c: SignedInContext, provider: 'GOOGLE' | 'FACEBOOK') => {
  const { account, body } = c.var;
  const person = linkSocialProfile(account, provider, fieldsOf<{ token: string }>(body).token);
  saveContacts(account, provider, [
    ...person.knows.map((userId) => ({ userId, fullname: fullName(findAccount(userId)) })),
    ...person.writesTo.map(({ name, email }) => ({ fullname: name, email })),
  ]);
  return c.json(foundBy(account, provider));
};

const rowsFor = (account: Account, provider: Provider, query?: string) =>
  addressBookOf(account, provider)
    .filter(({ name, known }) => matches(`${name} ${known.phone ?? ''}`, query))
    .map((entry) => ({
      userId: entry.person?.id ?? null,
      socialContactId: entry.known.id,
      fullname: entry.name,
      image: pictureOf(entry.person ?? { image: null }),
      isRegistered: entry.person !== undefined,
      alreadyAdded: isAdded(account, entry),
      alreadyInvited: isInvited(entry),
      trust: entry.person ? trustOf(entry.person) : null,
      phones: entry.known.phone ? [entry.known.phone] : [],
    }));

/** Contacts imported from social accounts and phones. */
export const addressBooks = new Hono<Env>()
  .post('/findGoogleContacts', signedIn, (c) => registeredContacts(c, 'GOOGLE'))
  .post('/findFacebookContacts', signedIn, (c) => registeredContacts(c, 'FACEBOOK'))
  .post('/social/findGoogleContacts', signedIn, (c) => registeredContacts(c, 'GOOGLE'))
  .post('/social/findFacebookContacts', signedIn, (c) => registeredContacts(c, 'FACEBOOK'))

  .post('/social/v2/findGoogleContacts', signedInWithBareToken, (c) => importContacts(c, 'GOOGLE'))
  .post('/social/v2/findFacebookContacts', signedInWithBareToken, (c) => importContacts(c, 'FACEBOOK'))
  .post('/social/findMobileContactInfo', signedInWithBareToken, (c) => {
    const { phones } = fieldsOf<{ phones: unknown }>(c.var.body);
    if (!Array.isArray(phones)) refuse(400, 'INVALID_PHONES');
    const { account } = c.var;
    saveContacts(
      account,
      'PHONE_BOOK',
      phones.map((phone) => ({ fullname: '', phone: String(phone) })),
    );
    return c.json(foundBy(account, 'PHONE_BOOK'));
  })

  .get('/social/getImportProviderInfo', signedInWithBareToken, (c) => {
    const { account } = c.var;
    state.lastImport[account.id] = providerOf(c);
    return c.json(infoOf(account, providerOf(c)));
  })
  .get('/social/v2/getSocialContacts', signedInWithBareToken, (c) =>
    c.json(pageOf(c, rowsFor(c.var.account, providerOf(c)), 10)),
  )
  .get('/social/importSearch', signedInWithBareToken, (c) =>
    c.json(pageOf(c, rowsFor(c.var.account, providerOf(c), c.req.query('q')), 10)),
  )

  .post('/social/inviteContacts', signedInWithBareToken, (c) => {
    const { account, body } = c.var;
    if (!Array.isArray(body)) refuse(400, 'INVALID_CONTACTS');
    const importedContacts = (['GOOGLE', 'FACEBOOK', 'PHONE_BOOK'] as const).flatMap((one) =>
      addressBookOf(account, one),
    );
    // Checks all ids before inviting anyone, so that the app can repeat a failed request.
    const entries = body.map(
      ({ friendId, socialContactId }) =>
        importedContacts.find((one) => one.known.id === socialContactId || one.person?.id === friendId) ??
        refuse(404, 'CONTACT_NOT_FOUND'),
    );
    for (const entry of entries) inviteContact(account, entry, c.req.url);
    return emptyResponse(c);
  })
  .post('/social/inviteAllImportContacts', signedInWithBareToken, (c) => {
    const { account, body } = c.var;
    const provider = state.lastImport[account.id] ?? refuse(409, 'NO_CONTACTS_IMPORTED');
    const areRegistered = fieldsOf<{ registered: boolean }>(body).registered === true;
    const entries = addressBookOf(account, provider).filter(
      ({ person }) => Boolean(person) === areRegistered,
    );
    for (const entry of entries) inviteContact(account, entry, c.req.url);
    return emptyResponse(c);
  });
