import { holdLockWhile } from '@/device/tabLock';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { type ErrorValue, failureKind, isError } from '@/services/AppError';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import { ChatDraftStore } from './ChatDraftStore';
import type { Id } from './ChatFrame';
import { ChatOutbox, type OutgoingMessage, type SendOptions } from './ChatOutbox';
import { ChatRoom } from './ChatRoom';

const TYPING_SIGNAL_INTERVAL_MS = 2000;

/** Draft and outgoing messages of the open group's chat. */
export const ChatWriting = createStore(
  class ChatWriting extends BaseStore {
    #signalledAt = 0;

    get message(): string {
      return ChatDraftStore.of(PostStore.id) ?? '';
    }

    get outgoing(): readonly OutgoingMessage[] {
      return ChatOutbox.of(PostStore.id);
    }

    /**
     * Resolves to the id of the new message, or to an error. The message stays in `outgoing` until its
     * delivery is confirmed.
     */
    async sendMessage(text: string, options?: SendOptions): Promise<Id | ErrorValue> {
      const { id } = PostStore;
      // The last message is unknown until the history has loaded.
      const lastId = ChatRoom.isLoadingHistory ? undefined : ChatRoom.messages.at(-1)?.id;
      const outgoing = ChatOutbox.add(id, text, lastId, options);
      const sending = ChatRoom.request('SendMessage', { content: text });
      holdLockWhile(outgoing.key, sending);
      const response = await sending;
      if (isError(response)) {
        if (failureKind(response) === 'refused') ChatOutbox.markLost(id, [outgoing]);
        return response;
      }
      // If the message is no longer in the outbox, `ChatRoom` has found it in the history and pins it.
      if (ChatOutbox.remove(id, outgoing) && options?.isPinned) void ChatRoom.pinMessage(response.messageId);
      return response.messageId;
    }

    sendTyped() {
      const { message } = this;
      ChatDraftStore.keep(PostStore.id, '');
      return this.sendMessage(message);
    }

    /** Resends all undelivered messages in their order. */
    sendAgain() {
      for (const lostMessage of this.outgoing.filter(({ isLost }) => isLost)) {
        ChatOutbox.remove(PostStore.id, lostMessage);
        void this.sendMessage(lostMessage.text, { isPinned: lostMessage.isPinned });
      }
    }

    /** Moves the last undelivered message back to the input, before the current draft. */
    returnToInput() {
      const lostMessage = this.outgoing.findLast(({ isLost }) => isLost);
      if (!lostMessage) return;
      ChatOutbox.remove(PostStore.id, lostMessage);
      ChatDraftStore.keep(PostStore.id, [lostMessage.text, this.message].filter(Boolean).join('\n'));
    }

    /** Saves the draft and sends a typing signal to the other members. */
    onWriting(text: string) {
      ChatDraftStore.keep(PostStore.id, text);
      if (Date.now() - this.#signalledAt < TYPING_SIGNAL_INTERVAL_MS) return;
      this.#signalledAt = Date.now();
      ChatRoom.send('MessengerIsWriting', { userId: UserStore.user.id });
    }
  },
);
