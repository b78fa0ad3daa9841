import { BaseStore, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { PostStore } from '../PostStore';
import { ChatOutbox } from './ChatOutbox';
import { ChatStore } from './ChatStore';

/** Where other features find the chat of the open group. */
export const ChatStoreHolder = createStore(
  class ChatStoreHolder extends BaseStore {
    static override readonly byReference = ['store'];

    readonly store = ChatStore;

    /** Opens a new group and says its owner's first words there, pinned. What doesn't get there waits in the chat. */
    async sayFirst(groupId: number, text: string): Promise<void> {
      const isInChat = async () =>
        (await PostStore.open(groupId)) && (await ChatStore.init()) && PostStore.id === groupId;
      if (!(await isInChat())) {
        ChatOutbox.markLost(groupId, [ChatOutbox.put(groupId, text, undefined)]);
        return;
      }
      const messageId = await ChatStore.sendMessage(text);
      if (!isError(messageId) && PostStore.id === groupId) await ChatStore.pinMessage(messageId);
    }
  },
);
