import { isMoneyLike, Money } from '@/lib/Money';
import type { FeedPost, OwnPost } from './Group';
import { readSlots } from './readSlots';

interface RawPost extends Partial<Omit<FeedPost, 'details' | 'admin'>> {
  details?: Partial<FeedPost['details']> & { subscription?: string };
  admin?: Partial<FeedPost['admin']>;
}

const defaultAdmin = { id: 0, name: '', surname: '' };

function readOwnPost(post: RawPost): OwnPost | [] {
  const { id, price, fee, ...details } = post.details ?? {};
  if (!id) return [];
  const prices = isMoneyLike(price)
    ? { price, fee: isMoneyLike(fee) ? fee : Money.zero(price.currency) }
    : { price: undefined, fee: undefined };
  // The list of a person's groups may only contain `subscription`.
  const frequency = details.subscription === 'ANNUAL' ? 'annual' : 'monthly';
  return {
    ...post,
    details: { title: '', frequency, ...details, ...readSlots(details), ...prices, id },
    admin: { ...defaultAdmin, ...post.admin },
    me: post.me ?? {},
  };
}

function readPost(post: RawPost): FeedPost | [] {
  const ownPost = readOwnPost(post);
  return 'details' in ownPost && ownPost.details.title && ownPost.details.price ? (ownPost as FeedPost) : [];
}

/** Reads a list of groups. Groups without a title or a price are left out. */
export const readPosts = <Post extends FeedPost>(response: object | null | undefined): Post[] =>
  Object.values(response ?? {}).flatMap((post) => (post.banner ? post : readPost(post))) as Post[];

/** Reads the user's own groups. Those without a title or a price are kept, so that the user can open them. */
export const readOwnPosts = <Post extends OwnPost>(response: object | null | undefined): Post[] =>
  Object.values(response ?? {}).flatMap(readOwnPost) as Post[];
