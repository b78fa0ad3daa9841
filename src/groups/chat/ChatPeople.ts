import { timeAgo } from '@/kit/timeAgo';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { UserStore } from '@/stores/UserStore';
import type { ChatMessenger, Id } from './ChatFrame';
import type { Message } from './Message';

const TYPING_TIMEOUT_MS = 5000;

/** Members in the chat of the open group, with their online status and read receipts. */
export const ChatPeople = createStore(
  class ChatPeople extends BaseStore {
    static override readonly byReference = ['messengers'];

    messengers!: readonly ChatMessenger[];
    writing!: { id: Id; name: string } | undefined;

    #writingTimer: ReturnType<typeof setTimeout> | undefined;

    override factory() {
      this.messengers = [];
      this.writing = undefined;
    }

    setMessengers(messengers: unknown) {
      if (Array.isArray(messengers)) this.messengers = messengers;
    }

    update(userId: Id, change: Partial<ChatMessenger>) {
      this.messengers = this.messengers.map((messenger) =>
        messenger.id === userId ? { ...messenger, ...change } : messenger,
      );
    }

    setWriting(id: Id) {
      const { name } = this.getProfile(id) ?? {};
      if (!name || id === UserStore.user.id) return;
      this.writing = { id, name };
      clearTimeout(this.#writingTimer);
      this.#writingTimer = setTimeout(this.stopWriting, TYPING_TIMEOUT_MS);
    }

    stopWriting() {
      this.writing = undefined;
    }

    getProfile(id: Id | undefined): ChatMessenger | undefined {
      return this.messengers.find((one) => one.id === id);
    }

    isUserOnline(id: Id): boolean {
      return this.getProfile(id)?.status === 'ONLINE';
    }

    getUserLastLogin(id: Id): string | undefined {
      const { lastLogin } = this.getProfile(id) ?? {};
      return lastLogin ? timeAgo(lastLogin) : undefined;
    }

    /** Other members whose last read message is this one. */
    messageSeenBy({ id, sender }: Message): ChatMessenger[] {
      return this.messengers.filter(
        (messenger) =>
          messenger.lastSeenMessageId === id && messenger.id !== sender && messenger.id !== UserStore.user.id,
      );
    }
  },
);
