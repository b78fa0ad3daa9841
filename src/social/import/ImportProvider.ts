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
  userId: number | null;
  /** As the service knows them; nobody of the phone's address book has it. */
  socialContactId: number | null;
  /** As the phone knows them, which may be any text. */
  socialIds?: string[];
  fullname: string;
  image: string | null;
  isRegistered: boolean;
  alreadyAdded: boolean;
  alreadyInvited: boolean;
  trust: number | null;
  phones: string[];
  emails?: string[];
}

export const keyOf = ({ socialIds, socialContactId }: ImportContact): string =>
  socialIds?.[0] ?? String(socialContactId);

export const isDone = ({ alreadyAdded, alreadyInvited }: ImportContact): boolean =>
  alreadyAdded || alreadyInvited;
