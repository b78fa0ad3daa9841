import { observer } from 'mobx-react-lite';
import { PostStore } from '@/groups/PostStore';
import { Text } from '@/ui/text/Text';
import { OfferPanel } from './OfferPanel';

/** Asks a user whose request was accepted to pay the share. */
export const PostAcceptedBanner = observer(function PostAcceptedBanner() {
  const { name = '', surname = '' } = PostStore.adminDetails;
  return (
    <OfferPanel
      text={
        <Text
          id={`PostAcceptedBanner.${PostStore.wasInvited ? 'titleInvited' : 'title'}`}
          inject={[name, surname, PostStore.post.title ?? '']}
        />
      }
    />
  );
});
