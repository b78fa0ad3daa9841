import { observer } from 'mobx-react-lite';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';

/** What the group is, whose it is, what it costs this user and how many slots are free. */
export const PostHeader = observer(function PostHeader() {
  const { post, adminDetails, isUserOwned } = PostStore;
  const price = isUserOwned ? post.priceNoFee : post.priceWithFee;
  return (
    <section className="PostHeader">
      <h2>{post.title}</h2>
      <p>{post.description}</p>
      <div>
        <ProfileAvatar id={adminDetails.id} image={adminDetails.image} size={40} />
        {fullNameOf({ name: adminDetails.name ?? '', surname: adminDetails.surname ?? '' })}
      </div>
      <p>
        <Text id={post.frequency === 'annual' ? 'PostHeader.annual' : 'PostHeader.monthly'} />{' '}
        {price && <Price value={price} />}
      </p>
      <p>
        <Text id="Post.headerSpots" /> {post.freeSlots}/{post.totalSlots}
      </p>
    </section>
  );
});
