import type { Relation } from './catalogue.ts';
import { daysAgo } from './time.ts';

/** Relation between two users, with one record per pair. `accountId` sent the request to `friendId`. */
export interface Contact {
  id: number;
  accountId: number;
  friendId: number;
  relation: Relation | null;
  status: 'PENDING' | 'CONNECTED' | 'DECLINED';
  createdAt: string;
}

const pairs: [accountId: number, friendId: number, relation: Relation | null, status?: Contact['status']][] =
  [
    [200_101, 200_106, 'FAMILY'],
    [200_101, 210_001, 'FRIEND'],
    [210_002, 200_101, 'FRIEND'],
    [210_010, 200_101, 'TEAMMATE'],
    [200_101, 210_012, 'FRIEND'],
    [200_101, 210_016, 'ROOMMATE'],
    [200_102, 200_101, null, 'PENDING'],
    [200_102, 210_004, 'FRIEND'],
    [210_012, 200_102, 'FRIEND'],
    [200_103, 210_006, 'FRIEND'],
    [200_103, 210_001, 'FAMILY'],
    [200_101, 210_007, 'FRIEND', 'PENDING'],
    [200_101, 210_014, 'FAMILY', 'PENDING'],
    [210_005, 210_001, 'FRIEND', 'PENDING'],
    [210_008, 210_001, 'TEAMMATE', 'PENDING'],
    [210_009, 210_001, null, 'PENDING'],
    [210_011, 210_001, 'FAMILY', 'PENDING'],
    [210_013, 210_001, 'FRIEND', 'PENDING'],
    [210_015, 210_001, 'ROOMMATE', 'PENDING'],
    [210_001, 210_012, 'FRIEND', 'DECLINED'],
  ];

/** Entry of an address book that a user has imported. */
export interface ImportedContact {
  id: number;
  accountId: number;
  provider: 'GOOGLE' | 'FACEBOOK' | 'PHONE_BOOK';
  fullname: string;
  email?: string;
  phone?: string;
  /** Set if the provider knows that the person uses Mivelo. */
  userId?: number;
  invitedAt?: string;
}

export const contactSeeds = () => ({
  importedContacts: [] as ImportedContact[],
  /** The address book that each account opened last. "Invite all" applies to it. */
  lastImport: {} as Record<number, ImportedContact['provider']>,
  droppedSuggestions: [] as { accountId: number; userId: number }[],
  contacts: pairs.map(
    ([accountId, friendId, relation, status = 'CONNECTED'], index): Contact => ({
      id: 700_001 + index,
      accountId,
      friendId,
      relation,
      status,
      createdAt: daysAgo(3 + index * 17),
    }),
  ),
});
