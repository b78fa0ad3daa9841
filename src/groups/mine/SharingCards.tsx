import { observer } from 'mobx-react-lite';
import { MomentStore } from '@/kit/MomentStore';
import { Money } from '@/lib/Money';
import { userGroupStatus } from '@/services/groups/userGroupStatus';
import { UserStore } from '@/stores/UserStore';
import { Text } from '@/ui/text/Text';
import { PostCard } from '../card/PostCard';
import { usePricedPost } from '../card/usePricedPost';
import { isExperienceId } from '../experience/isExperienceId';
import { OwnerStars } from '../OwnerStars';
import type { SharingPost } from '../SharingsStore';

interface CardProps {
  post: SharingPost;
}

const Members = ({ count }: { count: number }) => (
  <p className="PostCard--line">
    <span>
      {count} <Text id={count === 1 ? 'PostCard.activeUser' : 'PostCard.activeUsers'} />
    </span>
  </p>
);

/** Card of a group that the user has asked to join. The member count includes the user. */
export const PendingCard = observer(function PendingCard({ post }: CardProps) {
  const { freeSlots, totalSlots } = post.details;
  const { hasDiscount, ...prices } = usePricedPost(post);
  return (
    <PostCard
      {...post}
      {...prices}
      variant={hasDiscount && freeSlots !== 0 ? 'sales' : undefined}
      stars={OwnerStars.starsOf(post.admin.id)}
    >
      {freeSlots !== undefined && <Members count={Math.min(totalSlots - freeSlots + 1, totalSlots)} />}
    </PostCard>
  );
});

/** Card of a group that the user has joined, with renewal and payment dates. */
export const JoinedCard = observer(function JoinedCard({ post }: CardProps) {
  const { hasDiscount, ...prices } = usePricedPost(post, true);
  const { lastPayment, youWillLeave } = post.me ?? {};
  const status = userGroupStatus(post);
  const isRenewed = status === 'member' || status === 'toRenew';
  return (
    <PostCard
      {...post}
      {...prices}
      cardPosition="sharingCreated"
      variant={hasDiscount ? 'sales' : undefined}
      stars={OwnerStars.starsOf(post.admin.id)}
    >
      {isRenewed && !isExperienceId(post.details.id) && (
        <p className="PostCard--line">
          <Text id={status === 'toRenew' ? 'PostCard.manualRenew' : 'PostCard.automaticRenew'} />
        </p>
      )}
      {!isRenewed && youWillLeave && (
        <p className="PostCard--line">
          <b>
            <Text id="PostCard.leaving" />
          </b>
          {MomentStore.e(youWillLeave).format('D MMM YYYY')}
        </p>
      )}
      {lastPayment && (
        <p className="PostCard--line">
          <b>
            <Text id="PostCard.paymentSentDate" />
          </b>
          {MomentStore.e(lastPayment).format('D MMM YYYY')}
        </p>
      )}
    </PostCard>
  );
});

/** Card of a group that the user owns, with the total paid by its members. */
export const CreatedCard = observer(function CreatedCard({ post }: CardProps) {
  const { freeSlots, totalSlots, price, createdAt } = post.details;
  const members = freeSlots === undefined ? undefined : totalSlots - freeSlots;
  const { id, name, surname, image, trust } = UserStore.user;
  const admin = { id: id ?? 0, name: name ?? '', surname: surname ?? '', image, trust: trust ?? 0 };
  return (
    <PostCard
      {...post}
      admin={admin}
      cardPosition="sharingCreated"
      originalPrice={price && members !== undefined ? Money.multiply(price, members) : undefined}
      stars={OwnerStars.starsOf(id)}
    >
      {members !== undefined && <Members count={members} />}
      {createdAt && (
        <p className="PostCard--line">
          <b>
            <Text id="PostCard.createdAt" />
          </b>
          {MomentStore.e(createdAt).format('D MMM YY')}
        </p>
      )}
    </PostCard>
  );
});
