/** Where friends are looked for, by the name that stands in the addresses. */
export const ImportProvider = {
  Facebook: 'facebook',
  Google: 'google',
  /** The numbers of the phone's address book, of which the service knows who is on Mivelo. */
  Phone: 'phone_book',
  /** The phone's address book itself, which never leaves the phone. */
  Invite: 'invite',
} as const;
export type ImportProvider = (typeof ImportProvider)[keyof typeof ImportProvider];

/** Those that the service knows of. */
export type ImportSource = Exclude<ImportProvider, 'invite'>;

/** Accounts elsewhere. The welcome knows whether they have been looked through. */
export type ImportAccount = 'google' | 'facebook';

export const isAccount = (provider: ImportProvider): provider is ImportAccount =>
  provider === 'google' || provider === 'facebook';

/** How many are left to add and to invite. */
export interface ImportProviderInfo {
  addableUsers: number;
  invitableUsers: number;
  canShowAddAll: boolean;
  canShowInviteAll: boolean;
}

/** Somebody whom the user knows elsewhere. */
export interface ImportContact {
  /** Of the account; only who is registered has one. */
  userId?: number;
  /** As the service knows them; nobody of the phone's address book has it. */
  socialContactId?: number;
  /** As the phone knows them, which may be any text. */
  socialIds?: string[];
  fullname: string;
  image?: string;
  isRegistered: boolean;
  alreadyAdded: boolean;
  alreadyInvited: boolean;
  trust?: number;
  phones: string[];
  emails?: string[];
}

/** Tells people apart. Who has an account need not be known to the service in another way, and the other way round. */
export function keyOf({ userId, socialContactId, socialIds }: ImportContact): string {
  if (userId) return `user-${userId}`;
  return socialContactId ? `contact-${socialContactId}` : (socialIds?.[0] ?? '');
}

/** What a row calls somebody. */
export const titleOf = ({ fullname, phones, emails }: ImportContact): string | undefined =>
  fullname || phones[0] || emails?.[0];

export const isDone = ({ alreadyAdded, alreadyInvited }: ImportContact): boolean =>
  alreadyAdded || alreadyInvited;
