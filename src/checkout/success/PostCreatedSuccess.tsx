import { observer } from 'mobx-react-lite';
import { PostStore } from '@/groups/PostStore';
import { address } from '@/lib/address';
import { NavigationStore } from '@/stores/NavigationStore';
import { Text } from '@/ui/text/Text';
import { useShowsStep } from '../steps/useShowsStep';
import { SuccessPage } from './SuccessPage';

/** The user's own group is there. */
const PostCreatedSuccess = observer(function PostCreatedSuccess({ id }: { id: string }) {
  if (!useShowsStep(id, PostStore.isUserOwned)) return null;
  const steps = (['listOne', 'listTwo', 'listThree'] as const).map((step) => (
    <Text key={step} id={`PostCreatedSuccess.${step}`} />
  ));
  // What a custom group shares is looked at first.
  const { isInReview } = PostStore;
  return (
    <SuccessPage
      title={isInReview ? 'PostCreatedSuccess.toApprove.title' : 'PostCreatedSuccess.title'}
      description={isInReview ? 'PostCreatedSuccess.toApprove.description' : 'PostCreatedSuccess.description'}
      inject={[PostStore.post.title ?? '']}
      steps={steps}
      button="PostCreatedSuccess.button"
      onPress={() => NavigationStore.stack(address`/post/${id}`)}
    />
  );
});

export default PostCreatedSuccess;
