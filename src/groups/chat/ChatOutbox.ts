import { createStore } from '@/lib/BaseStore';
import { UserStore } from '@/stores/UserStore';
import type { Id } from './ChatFrame';
import { isSameText, type Message } from './Message';
import { StoredByGroup } from './StoredByGroup';

export interface SendOptions {
  isPinned?: boolean;
}

/** Message that was sent but isn't in the chat yet. */
export interface OutgoingMessage extends SendOptions {
  key: string;
  text: string;
  /**
   * Id of the chat's last message when this one was sent, if known. Only later messages can match this one.
   */
  after: Id | undefined;
  saidAt: number;
  /** The message definitely wasn't delivered. */
  isLost?: boolean;
}

const NO_MESSAGES: readonly OutgoingMessage[] = [];

/** Maximum difference between the clocks of the device and the service. */
const MAX_CLOCK_DIFFERENCE_MS = 60_000;

/**
 * Messages that are being sent, and undelivered ones until the user resends or deletes them. In order, by
 * group.
 */
export const ChatOutbox = createStore(
  class ChatOutbox extends StoredByGroup<readonly OutgoingMessage[]> {
    /** Keys of the messages that were sent from this tab. */
    #own = new Set<string>();

    override of(groupId: Id): readonly OutgoingMessage[] {
      return super.of(groupId) ?? NO_MESSAGES;
    }

    /** Messages whose delivery is uncertain. */
    unconfirmed(groupId: Id): readonly OutgoingMessage[] {
      return this.of(groupId).filter(({ isLost }) => !isLost);
    }

    unconfirmedElsewhere(groupId: Id): readonly OutgoingMessage[] {
      return this.unconfirmed(groupId).filter(({ key }) => !this.#own.has(key));
    }

    add(groupId: Id, text: string, after: Id | undefined, options: SendOptions = {}): OutgoingMessage {
      const outgoing = { ...options, key: crypto.randomUUID(), text, after, saidAt: Date.now() };
      this.#own.add(outgoing.key);
      this.change(groupId, (former = NO_MESSAGES) => [...former, outgoing]);
      return outgoing;
    }

    /** Stores a message that can't be sent at the moment. The user can send it from the chat later. */
    addUnsent(groupId: Id, text: string, options?: SendOptions) {
      this.markLost(groupId, [this.add(groupId, text, undefined, options)]);
    }

    private replace(groupId: Id, update: (one: OutgoingMessage) => OutgoingMessage | undefined) {
      this.change(groupId, (former = NO_MESSAGES) => {
        const remaining = former.map(update).filter((one) => one !== undefined);
        return remaining.length ? remaining : undefined;
      });
    }

    /** Returns whether the message was still in the outbox. */
    remove(groupId: Id, { key }: OutgoingMessage): boolean {
      const wasQueued = this.of(groupId).some((one) => one.key === key);
      this.replace(groupId, (message) => (message.key === key ? undefined : message));
      return wasQueued;
    }

    markLost(groupId: Id, lostMessages: readonly OutgoingMessage[]) {
      const keys = lostMessages.map(({ key }) => key);
      this.replace(groupId, (one) => (keys.includes(one.key) ? { ...one, isLost: true } : one));
    }

    /**
     * Removes the messages that have arrived in the chat. Returns the ids of those to pin.
     *
     * `messages` are the latest ones of the chat, oldest first. Each message confirms at most one outgoing
     * message. Set `isWhole` if the chat has no earlier messages. Otherwise, outgoing messages that may have
     * arrived before `messages` stay unchecked.
     */
    removeDelivered(groupId: Id, messages: readonly Message[], isWhole: boolean): Id[] {
      const outgoing = this.of(groupId);
      if (!outgoing.length) return [];
      const idsToPin: Id[] = [];
      const matchedIndexes = new Set<number>();
      const updates = new Map<string, OutgoingMessage | undefined>();
      // Match messages marked as undelivered last. If another one has the same text, that one has arrived.
      const sortedMessages = [false, true].flatMap((isLost) =>
        outgoing.filter((outgoingMessage) => Boolean(outgoingMessage.isLost) === isLost),
      );
      for (const one of sortedMessages) {
        const lastEarlierIndex = messages.findLastIndex(({ id, sentAt }) =>
          one.after === undefined ? sentAt < one.saidAt - MAX_CLOCK_DIFFERENCE_MS : id === one.after,
        );
        if (lastEarlierIndex < 0 && !(isWhole && one.after === undefined)) continue;
        const matchIndex = messages.findIndex(
          ({ sender, text }, index) =>
            index > lastEarlierIndex &&
            !matchedIndexes.has(index) &&
            sender === UserStore.user.id &&
            isSameText(text, one.text),
        );
        matchedIndexes.add(matchIndex);
        const delivered = messages[matchIndex];
        if (delivered && one.isPinned) idsToPin.push(delivered.id);
        updates.set(one.key, matchIndex < 0 ? { ...one, after: messages.at(-1)?.id } : undefined);
      }
      this.replace(groupId, (message) => (updates.has(message.key) ? updates.get(message.key) : message));
      return idsToPin;
    }
  },
  'chat-outbox',
);
