import { reaction } from 'mobx';
import { combineStores } from '@/lib/combineStores';
import { PostStore } from '../PostStore';
import { ChatOutbox } from './ChatOutbox';
import { ChatPeople } from './ChatPeople';
import { ChatRoom } from './ChatRoom';
import { ChatWriting } from './ChatWriting';

/** The chat of the open group, for its owner and members. */
export const ChatStore = combineStores(ChatRoom, ChatPeople, ChatWriting);

// The chat belongs to the open group: whoever leaves it, or is no longer in it, leaves the chat.
reaction(
  () => (ChatStore.isAuthorized ? PostStore.id : undefined),
  () => ChatStore.reset(),
);

// A tab that is closed while it sends can't say any more what has become of it.
reaction(
  () =>
    ChatOutbox.unansweredElsewhere(PostStore.id)
      .map(({ key }) => key)
      .join(),
  () => void ChatRoom.findOut(ChatOutbox.unansweredElsewhere(PostStore.id)),
);
