import { observer } from 'mobx-react-lite';
import { PostStore } from '@/groups/PostStore';
import { address } from '@/lib/address';
import { NavigationStore } from '@/stores/NavigationStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { OfferPanel } from './OfferPanel';

const pay = () => {
  PostStore.set('step', 'PAYMENT');
  NavigationStore.stack(address`/post/${PostStore.id}/payment`);
};

/** Asks somebody who was let in to pay the share. */
const PostAcceptedBanner = observer(function PostAcceptedBanner() {
  const { name = '', surname = '' } = PostStore.adminDetails;
  return (
    <OfferPanel
      text={
        <Text
          id={`PostAcceptedBanner.${PostStore.wasInvited ? 'titleInvited' : 'title'}`}
          inject={[name, surname, PostStore.post.title ?? '']}
        />
      }
    >
      <Button title="PostAcceptedBanner.button" color="white" size="small" lower onPress={pay} />
    </OfferPanel>
  );
});

export default PostAcceptedBanner;
