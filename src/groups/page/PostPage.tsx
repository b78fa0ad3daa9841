import { observer } from 'mobx-react-lite';
import { useIsWide } from '@/kit/useIsWide';
import { NotificationStore } from '@/stores/NotificationStore';
import { Screen } from '@/ui/page/Screen';
import { Image } from '@/ui/pictures/Image';
import { PostButton } from '../button/PostButton';
import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';
import { HeaderPost } from './HeaderPost';
import { MemberFaces } from './MemberFaces';
import { PostAdminPanel } from './PostAdminPanel';
import { PostCoverCard } from './PostCoverCard';
import { PostHeader } from './PostHeader';
import { PostHelpRow } from './PostHelpRow';
import { PostRequestsBanner } from './PostRequestsBanner';
import { RatingBanner } from './rating/RatingBanner';
import { RatingPopup } from './rating/RatingPopup';
import { useOpenGroup } from './useOpenGroup';
import './PostPage.css';

/** What the group asks of this user. */
const Banners = observer(function Banners() {
  const { post, f4e } = PostStore;
  const openRating = () => RatingStore.set('isOpen', true);
  return (
    <>
      <RatingBanner visible={RatingStore.canUserOpenRatingBanner} onClick={openRating} />
      <PostRequestsBanner visible={NotificationStore.requestsByPost.has(post.id ?? 0) && !f4e} />
      <RatingPopup
        open={RatingStore.canUserOpenRatingPopup || RatingStore.canUserEditRatingPopup}
        onClose={RatingStore.clearStore}
      />
    </>
  );
});

/** One below the other, the group itself first. */
const PhonePage = observer(function PhonePage() {
  return (
    <>
      <Image uri={PostStore.post.image} className="PostPage--cover" />
      <div className="PostPage--card PostPage--first">
        <PostHeader />
        <PostAdminPanel />
        <PostHelpRow />
      </div>
      <div className="PostPage--card">
        <MemberFaces />
      </div>
      <PostButton userStatus={PostStore.userStatus} />
    </>
  );
});

/** Who runs the group stands beside it. */
const WidePage = observer(() => (
  <div className="PostPage--columns">
    <PostCoverCard />
    <div className="PostPage--column">
      <div className="PostPage--card">
        <PostHeader>
          <PostButton userStatus={PostStore.userStatus} />
          <PostHelpRow />
        </PostHeader>
      </div>
      <div className="PostPage--card">
        <MemberFaces />
      </div>
    </div>
  </div>
));

/** A group: what it costs, who runs it, and what the user can do in it. */
const PostPage = observer(function PostPage({ id }: { id: string }) {
  const isWide = useIsWide();
  const { isThere, failure, retry } = useOpenGroup(id);
  if (!isThere) return <Screen wide isWaiting failure={failure} onRetry={retry} />;
  return (
    <Screen wide header={<HeaderPost />}>
      <Banners />
      {isWide ? <WidePage /> : <PhonePage />}
    </Screen>
  );
});

export default PostPage;
