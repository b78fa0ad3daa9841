import { observer } from 'mobx-react-lite';
import { useIsWide } from '@/kit/useIsWide';
import { Screen } from '@/ui/page/Screen';
import { Image } from '@/ui/pictures/Image';
import { PostButton } from '../button/PostButton';
import { PostStore } from '../PostStore';
import { HeaderPost } from './HeaderPost';
import { MemberFaces } from './MemberFaces';
import { PostAdminPanel } from './PostAdminPanel';
import { PostCoverCard } from './PostCoverCard';
import { PostHeader } from './PostHeader';
import { useOpenGroup } from './useOpenGroup';
import './PostPage.css';

/** One below the other, the group itself first. */
const PhonePage = observer(function PhonePage() {
  return (
    <>
      <Image uri={PostStore.post.image} className="PostPage--cover" />
      <div className="PostPage--card PostPage--first">
        <PostHeader />
        <PostAdminPanel />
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
      {isWide ? <WidePage /> : <PhonePage />}
    </Screen>
  );
});

export default PostPage;
