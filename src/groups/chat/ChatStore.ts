import { reaction } from 'mobx';
import { joinStores } from '@/lib/joinStores';
import { PostStore } from '../PostStore';
import { ChatPeople } from './ChatPeople';
import { ChatRoom } from './ChatRoom';
import { ChatWriting } from './ChatWriting';

/** The chat of the open group, for its owner and members. */
export const ChatStore = joinStores(ChatRoom, ChatPeople, ChatWriting);

// The chat belongs to the open group: whoever leaves it, or is no longer in it, leaves the chat.
reaction(
  () => (ChatStore.isAuthorized ? PostStore.id : undefined),
  () => ChatStore.reset(),
);
