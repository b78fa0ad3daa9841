import { holdWhile } from '@/device/tabLock';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { type ErrorValue, failureKind, isError } from '@/services/AppError';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import { ChatDraftStore } from './ChatDraftStore';
import type { Id } from './ChatFrame';
import { ChatOutbox, type Manner, type Outgoing } from './ChatOutbox';
import { ChatRoom } from './ChatRoom';

/** How often others hear that the user is writing. */
const WRITING_PAUSE_MS = 2000;

/** What the user says in the chat of the open group, until it is there. */
export const ChatWriting = createStore(
  class ChatWriting extends BaseStore {
    #saidWriting = 0;

    /** What is typed and not sent. */
    get message(): string {
      return ChatDraftStore.of(PostStore.id) ?? '';
    }

    /** What the user has said and the chat doesn't show yet. */
    get outgoing(): readonly Outgoing[] {
      return ChatOutbox.of(PostStore.id);
    }

    /** Gives the id of the new message, or why nobody knows of it. It stays among the outgoing ones until it is there. */
    async sendMessage(text: string, manner?: Manner): Promise<Id | ErrorValue> {
      const { id } = PostStore;
      // Nobody knows yet after which message it comes.
      const last = ChatRoom.isBehind ? undefined : ChatRoom.messages.at(-1)?.id;
      const outgoing = ChatOutbox.put(id, text, last, manner);
      const sending = ChatRoom.request('SendMessage', { content: text });
      holdWhile(outgoing.key, sending);
      const answer = await sending;
      if (isError(answer)) {
        if (failureKind(answer) === 'refused') ChatOutbox.markLost(id, [outgoing]);
        return answer;
      }
      // Once the history is there, the room has recognised it and pins it.
      if (ChatOutbox.remove(id, outgoing) && manner?.isPinned) void ChatRoom.pinMessage(answer.messageId);
      return answer.messageId;
    }

    sendTyped() {
      const { message } = this;
      ChatDraftStore.keep(PostStore.id, '');
      return this.sendMessage(message);
    }

    /** Says once more what hasn't arrived, in its order. */
    sendAgain() {
      for (const lost of this.outgoing.filter(({ isLost }) => isLost)) {
        ChatOutbox.remove(PostStore.id, lost);
        void this.sendMessage(lost.text, { isPinned: lost.isPinned });
      }
    }

    /** Gives back the last message that hasn't arrived, before what was typed since. */
    takeBack() {
      const lost = this.outgoing.findLast(({ isLost }) => isLost);
      if (!lost) return;
      ChatOutbox.remove(PostStore.id, lost);
      ChatDraftStore.keep(PostStore.id, [lost.text, this.message].filter(Boolean).join('\n'));
    }

    /** Keeps what is being typed, and lets the others know. */
    onWriting(text: string) {
      ChatDraftStore.keep(PostStore.id, text);
      if (Date.now() - this.#saidWriting < WRITING_PAUSE_MS) return;
      this.#saidWriting = Date.now();
      ChatRoom.tell('MessengerIsWriting', { userId: UserStore.user.id });
    }
  },
);
