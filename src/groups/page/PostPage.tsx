import { observer } from 'mobx-react-lite';
import { Screen } from '@/ui/page/Screen';
import { Image } from '@/ui/pictures/Image';
import { PostStore } from '../PostStore';
import { MemberFaces } from './MemberFaces';
import { PostHeader } from './PostHeader';
import { useOpenGroup } from './useOpenGroup';
import './PostPage.css';

/** A group: what it costs, who runs it, and what the user can do in it. */
const PostPage = observer(function PostPage({ id }: { id: string }) {
  const { isThere, failure, retry } = useOpenGroup(id);
  if (!isThere) return <Screen wide isWaiting failure={failure} onRetry={retry} />;
  return (
    <Screen wide>
      <div className="PostPage">
        <Image uri={PostStore.post.image} className="PostPage--cover" />
        <PostHeader />
        <MemberFaces />
      </div>
    </Screen>
  );
});

export default PostPage;
