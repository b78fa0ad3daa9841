import type { Relation } from './catalogue.ts';
import { daysAgo } from './time.ts';

/** What two people are to each other, one record a pair: who asked, and what the other made of it. */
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
  ];

export const contactSeeds = () => ({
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
