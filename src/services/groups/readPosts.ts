import { isMoneyLike, Money } from '@/lib/Money';
import type { FeedPost, OwnPost } from './Group';
import { readSlots } from './readSlots';

/** As the service sends it: any part may be missing. */
interface BarePost extends Partial<Omit<FeedPost, 'details' | 'admin'>> {
  details?: Partial<FeedPost['details']>;
  admin?: Partial<FeedPost['admin']>;
}

const whatIsMissing = { title: '', frequency: 'monthly' } as const;
const nobody = { id: 0, name: '', surname: '' };

function readOwnPost(post: BarePost): OwnPost | [] {
  const { id, price, fee, ...details } = post.details ?? {};
  if (!id) return [];
  const prices = isMoneyLike(price)
    ? { price, fee: isMoneyLike(fee) ? fee : Money.zero(price.currency) }
    : { price: undefined, fee: undefined };
  return {
    ...post,
    details: { ...whatIsMissing, ...details, ...readSlots(details), ...prices, id },
    admin: { ...nobody, ...post.admin },
    me: post.me ?? {},
  };
}

function readPost(post: BarePost): FeedPost | [] {
  const own = readOwnPost(post);
  return 'details' in own && own.details.title && own.details.price ? (own as FeedPost) : [];
}

/** Groups of a list. One without a name or a price can't be shown: it is left out, and no other with it. */
export const readPosts = <Post extends FeedPost>(answer: object | null | undefined): Post[] =>
  Object.values(answer ?? {}).flatMap((post) => (post.banner ? post : readPost(post))) as Post[];

/** The user's own groups. Whoever is in one finds it also without a name or a price: its page leads to the rest. */
export const readOwnPosts = <Post extends OwnPost>(answer: object | null | undefined): Post[] =>
  Object.values(answer ?? {}).flatMap(readOwnPost) as Post[];
