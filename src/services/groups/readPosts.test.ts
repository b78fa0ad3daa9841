import { expect, it } from 'vitest';
import { readPlans } from './catalogue';
import type { FeedPost } from './Group';
import { readHits } from './readHits';
import { readOwnPosts, readPosts } from './readPosts';
import { userGroupStatus } from './userGroupStatus';

const price = { value: 3, currency: 'EUR' };
const free = { value: 0, currency: 'EUR' };

it('leaves out groups without a title or a price, and treats a missing fee as 0', () => {
  const hits = readHits([
    { sharingPostId: 1, postTitle: 'Whole', monthlyPrice: price, feePrice: price, admin: { userId: 5 } },
    { sharingPostId: 2, postTitle: 'Without a price' },
    { sharingPostId: 3, postTitle: 'Without an amount', monthlyPrice: {} },
    { sharingPostId: 4, postTitle: 'Without a fee', monthlyPrice: price, feePrice: {} },
  ]);
  expect(hits.map(({ sharingPostId, feePrice }) => [sharingPostId, feePrice])).toEqual([
    [1, price],
    [4, free],
  ]);
  const posts = readPosts({
    a: { details: { id: 1, title: 'Without a price' } },
    b: {},
    c: { banner: 'an advert' },
    d: { details: { id: 2, title: 'Without a fee', price } },
  });
  expect(posts).toMatchObject([{ banner: 'an advert' }, { details: { id: 2, fee: free }, me: {} }]);
  // A group with an unknown number of slots doesn't count as full.
  expect(userGroupStatus(posts[1] as FeedPost)).toBe('outside');
});

it("keeps the user's own groups even if fields are missing", () => {
  const posts = readOwnPosts([
    { details: { id: 1, fee: price } },
    { details: { id: 2, title: 'Whole', price, freeSlots: 2 } },
    {},
  ]);
  expect(posts.map(({ details }) => [details.id, details.title, details.price, details.fee])).toEqual([
    [1, '', undefined, undefined],
    [2, 'Whole', price, free],
  ]);
  // Without the total, the number of members can't be calculated.
  expect(posts[1]?.details.freeSlots).toBeUndefined();
});

it('reads how often a group is paid, also if only the period of its subscription is sent', () => {
  const details = { id: 1, title: 'Yearly', price, subscription: 'ANNUAL' };
  const posts = readPosts([{ details }, { details: { ...details, frequency: 'monthly' } }]);
  expect(posts.map((post) => post.details.frequency)).toEqual(['annual', 'monthly']);
});

it.each(['family', 'FAMILY'])('reads the relation "%s" of a plan', (relation) =>
  expect(readPlans([{ id: 2, name: 'Duo', relation }])).toEqual([{ id: 2, name: 'Duo', relation: 'FAMILY' }]),
);
