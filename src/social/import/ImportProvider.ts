/** Sources of contacts. The values are part of the routes. */
export const ImportProvider = {
  Facebook: 'facebook',
  Google: 'google',
  /** The phone's contacts who are Mivelo users. Only phone numbers are sent to the service. */
  Phone: 'phone_book',
  /** All contacts of the phone. They never leave the device. */
  Invite: 'invite',
} as const;
export type ImportProvider = (typeof ImportProvider)[keyof typeof ImportProvider];

/** Sources that the service supports. */
export type ImportSource = Exclude<ImportProvider, 'invite'>;

/** Online accounts. The onboarding tracks which of them were imported. */
export type ImportAccount = 'google' | 'facebook';

export const isAccount = (provider: ImportProvider): provider is ImportAccount =>
  provider === 'google' || provider === 'facebook';

/** Numbers of contacts who can still be added or invited. */
export interface ImportProviderInfo {
  addableUsers: number;
  invitableUsers: number;
  canShowAddAll: boolean;
  canShowInviteAll: boolean;
}

export interface ImportContact {
  /** Only set for Mivelo users. */
  userId?: number;
  /** The service's id of the contact. Not set for contacts that were read from the phone. */
  socialContactId?: number;
  /** The phone's ids of the contact, in any format. */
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

/** Returns a unique key. Each contact has at least one of the ids, but none of them is always set. */
export function keyOf({ userId, socialContactId, socialIds }: ImportContact): string {
  if (userId) return `user-${userId}`;
  return socialContactId ? `contact-${socialContactId}` : (socialIds?.[0] ?? '');
}

/** Falls back to the phone number or e-mail address. */
export const titleOf = ({ fullname, phones, emails }: ImportContact): string | undefined =>
  fullname || phones[0] || emails?.[0];

export const isAddedOrInvited = ({ alreadyAdded, alreadyInvited }: ImportContact): boolean =>
  alreadyAdded || alreadyInvited;
