import { reaction } from 'mobx';
import { combineStores } from '@/lib/combineStores';
import { PostStore } from '../PostStore';
import { ChatOutbox } from './ChatOutbox';
import { ChatPeople } from './ChatPeople';
import { ChatRoom } from './ChatRoom';
import { ChatWriting } from './ChatWriting';

/** Chat of the open group. Only its owner and members can use it. */
export const ChatStore = combineStores(ChatRoom, ChatPeople, ChatWriting);

// Disconnects when the user opens another group or is no longer a member.
reaction(
  () => (ChatStore.isAuthorized ? PostStore.id : undefined),
  () => ChatStore.reset(),
);

// Checks the delivery of messages from other tabs, which may have been closed while sending.
reaction(
  () =>
    ChatOutbox.unconfirmedElsewhere(PostStore.id)
      .map(({ key }) => key)
      .join(),
  () => void ChatRoom.confirmDelivery(ChatOutbox.unconfirmedElsewhere(PostStore.id)),
);
