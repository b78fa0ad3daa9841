import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError, type ErrorValue, toResult } from '@/services/AppError';
import { sendFirstChatMessage } from '@/services/groups/firstMessage';
import { PostStore } from '../PostStore';
import type { Id } from './ChatFrame';
import { ChatOutbox, type Manner } from './ChatOutbox';
import { ChatStore } from './ChatStore';

/** Where other features find the chat of the open group. */
export const ChatStoreHolder = createStore(
  class ChatStoreHolder extends BaseStore {
    static override readonly byReference = ['store'];

    readonly store = ChatStore;

    /** Opens a new group and says its owner's first words there, pinned. Whoever has gone elsewhere keeps what is open. */
    async sayFirst(groupId: number, text: string, isHere: () => boolean): Promise<void> {
      const isInChat = isHere() && (await PostStore.open(groupId)) && (await ChatStore.init());
      if (isInChat) {
        await this.say(groupId, text, { isPinned: true });
        return;
      }
      const [failure] = await toResult(sendFirstChatMessage(groupId, text));
      if (failure) ChatOutbox.leave(groupId, text, { isPinned: true });
    }

    /** Says something in the chat of a group. Where another is open by now, it waits to be sent from there. */
    async say(groupId: Id, text: string, manner?: Manner): Promise<Id | ErrorValue> {
      if (String(PostStore.id) === String(groupId) && ChatStore.isOpen)
        return ChatStore.sendMessage(text, manner);
      ChatOutbox.leave(groupId, text, manner);
      return AppError.create();
    }
  },
);
