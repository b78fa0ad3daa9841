import { observer } from 'mobx-react-lite';
import { PostStore } from '@/groups/PostStore';
import { address } from '@/lib/address';
import { NavigationStore } from '@/stores/NavigationStore';
import { Text } from '@/ui/text/Text';
import { useOpenGroupOf } from '../steps/useOpenGroupOf';
import { SuccessPage } from './SuccessPage';

/** The user's own group is published. */
const PostCreatedSuccess = observer(function PostCreatedSuccess({ id }: { id: string }) {
  if (!useOpenGroupOf(id, PostStore.isUserOwned)) return null;
  const steps = (['listOne', 'listTwo', 'listThree'] as const).map((step) => (
    <Text key={step} id={`PostCreatedSuccess.${step}`} />
  ));
  return (
    <SuccessPage
      title="PostCreatedSuccess.title"
      description="PostCreatedSuccess.description"
      inject={[PostStore.post.title ?? '']}
      steps={steps}
      button="PostCreatedSuccess.button"
      onPress={() => NavigationStore.stack(address`/post/${id}`)}
    />
  );
});

export default PostCreatedSuccess;
