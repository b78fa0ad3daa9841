import { observer } from 'mobx-react-lite';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';

/** Name of the group's owner, or a note that the account was deleted. */
export const AdminName = observer(function AdminName() {
  return PostStore.isAdminGone ? <Text id="ChatMessage.deletedUser" /> : fullNameOf(PostStore.adminDetails);
});
