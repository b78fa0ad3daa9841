import { ChatIcon } from '@/icons/ChatIcon';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { Button } from '@/ui/buttons/Button';
import { PostStore } from '../PostStore';

const openChat = () => NavigationStore.stack(urlPath`/post/${PostStore.id}/chat`);

/** Opens the chat, where members of an experience find dates and links. */
export const ChatAction = () => (
  <Button fullWidth icon={<ChatIcon fontSize="small" />} onPress={openChat}>
    Apri la chat
  </Button>
);
