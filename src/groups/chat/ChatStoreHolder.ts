import { BaseStore, createStore } from '@/lib/BaseStore';
import { AppError, type ErrorValue, toResult } from '@/services/AppError';
import { sendFirstChatMessage } from '@/services/groups/firstMessage';
import { PostStore } from '../PostStore';
import type { Id } from './ChatFrame';
import { ChatOutbox, type SendOptions } from './ChatOutbox';
import { ChatStore } from './ChatStore';

/** Access to the chat of the open group for other features. */
export const ChatStoreHolder = createStore(
  class ChatStoreHolder extends BaseStore {
    static override readonly byReference = ['store'];

    readonly store = ChatStore;

    /**
     * Opens the chat of a new group and posts its owner's first message, pinned. If the chat can't be opened
     * or the user has navigated away, sends the message in a plain request instead.
     */
    async sendFirstMessage(groupId: number, text: string, isOnPage: () => boolean): Promise<void> {
      const isInChat = isOnPage() && (await PostStore.open(groupId)) && (await ChatStore.init());
      if (isInChat) {
        await this.sendMessage(groupId, text, { isPinned: true });
        return;
      }
      const [failure] = await toResult(sendFirstChatMessage(groupId, text));
      if (failure) ChatOutbox.addUnsent(groupId, text, { isPinned: true });
    }

    /**
     * Sends a message to the chat of a group. If that chat isn't open, stores the message, so that the user
     * can send it there later.
     */
    async sendMessage(groupId: Id, text: string, options?: SendOptions): Promise<Id | ErrorValue> {
      if (String(PostStore.id) === String(groupId) && ChatStore.isOpen)
        return ChatStore.sendMessage(text, options);
      ChatOutbox.addUnsent(groupId, text, options);
      return AppError.create();
    }
  },
);
