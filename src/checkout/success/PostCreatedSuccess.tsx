import { observer } from 'mobx-react-lite';
import { PostStore } from '@/groups/PostStore';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { Text } from '@/ui/text/Text';
import { useStepGuard } from '../steps/useStepGuard';
import { SuccessPage } from './SuccessPage';

const PostCreatedSuccess = observer(function PostCreatedSuccess({ id }: { id: string }) {
  if (!useStepGuard(id, PostStore.isUserOwned)) return null;
  // Custom groups have to be approved.
  const { isInReview, post } = PostStore;
  return (
    <SuccessPage
      title={isInReview ? 'PostCreatedSuccess.toApprove.title' : 'PostCreatedSuccess.title'}
      description={isInReview ? 'PostCreatedSuccess.toApprove.description' : 'PostCreatedSuccess.description'}
      inject={[post.title ?? '']}
      steps={{
        request: <Text id={`PostCreatedSuccess.${post.isPublic === false ? 'listPrivate' : 'listOne'}`} />,
        answer: <Text id="PostCreatedSuccess.listTwo" />,
        payment: <Text id="PostCreatedSuccess.listThree" />,
      }}
      button="PostCreatedSuccess.button"
      onPress={() => NavigationStore.stack(urlPath`/post/${id}`)}
    />
  );
});

export default PostCreatedSuccess;
