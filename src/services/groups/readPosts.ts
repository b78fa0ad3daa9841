import { isMoneyLike, Money } from '@/lib/Money';
import type { FeedPost } from './Group';

/** As the service sends it: any part may be missing. */
interface BarePost extends Partial<Omit<FeedPost, 'details' | 'admin'>> {
  details?: Partial<FeedPost['details']>;
  admin?: Partial<FeedPost['admin']>;
}

const whatIsMissing = { frequency: 'monthly', freeSlots: 0, totalSlots: 0 } as const;
const nobody = { id: 0, name: '', surname: '' };

function readPost(post: BarePost): FeedPost | [] {
  const { id, title, price, fee } = post.details ?? {};
  if (!id || !title || !isMoneyLike(price)) return [];
  return {
    ...post,
    details: {
      ...whatIsMissing,
      ...post.details,
      id,
      title,
      price,
      fee: isMoneyLike(fee) ? fee : Money.zero(price.currency),
    },
    admin: { ...nobody, ...post.admin },
    me: post.me ?? {},
  };
}

/** Groups of a list. One without a name or a price can't be shown: it is left out, and no other with it. */
export const readPosts = <Post extends FeedPost>(answer: object | null | undefined): Post[] =>
  Object.values(answer ?? {}).flatMap((post) => (post.banner ? post : readPost(post))) as Post[];
