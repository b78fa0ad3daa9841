import { createStore } from '@/lib/BaseStore';
import { UserStore } from '@/stores/UserStore';
import type { Id } from './ChatFrame';
import { KeptByGroup } from './KeptByGroup';
import { isSameText, type Message } from './Message';

export interface Manner {
  /** Pins the message once the chat shows it. */
  isPinned?: boolean;
}

/** Message that was sent but isn't in the chat yet. */
export interface Outgoing extends Manner {
  key: string;
  text: string;
  /**
   * Id of the last message in the chat when this one was sent, if known. This message can only come after it.
   */
  after: Id | undefined;
  /** Time of the device, in ms. */
  saidAt: number;
  /** The message definitely wasn't delivered. */
  isLost?: boolean;
}

const NOTHING: readonly Outgoing[] = [];

/** Maximum difference between the clocks of the device and the service. */
const CLOCKS_MS = 60_000;

/** Messages that are being sent, in order, by group. */
export const ChatOutbox = createStore(
  class ChatOutbox extends KeptByGroup<readonly Outgoing[]> {
    /** Keys of the messages that were sent from this tab. */
    #own = new Set<string>();

    override of(groupId: Id): readonly Outgoing[] {
      return super.of(groupId) ?? NOTHING;
    }

    /** Messages whose delivery is uncertain. */
    unanswered(groupId: Id): readonly Outgoing[] {
      return this.of(groupId).filter(({ isLost }) => !isLost);
    }

    /** Messages of uncertain delivery from other tabs, or from before a reload. */
    unansweredElsewhere(groupId: Id): readonly Outgoing[] {
      return this.unanswered(groupId).filter(({ key }) => !this.#own.has(key));
    }

    put(groupId: Id, text: string, after: Id | undefined, manner: Manner = {}): Outgoing {
      const outgoing = { ...manner, key: crypto.randomUUID(), text, after, saidAt: Date.now() };
      this.#own.add(outgoing.key);
      this.change(groupId, (former = NOTHING) => [...former, outgoing]);
      return outgoing;
    }

    /** Stores a message that can't be sent at the moment. The user can send it from the chat later. */
    leave(groupId: Id, text: string, manner?: Manner) {
      this.markLost(groupId, [this.put(groupId, text, undefined, manner)]);
    }

    private replace(groupId: Id, next: (one: Outgoing) => Outgoing | undefined) {
      this.change(groupId, (former = NOTHING) => {
        const left = former.map(next).filter((one) => one !== undefined);
        return left.length ? left : undefined;
      });
    }

    /** Returns whether the message was still in the outbox. */
    remove(groupId: Id, { key }: Outgoing): boolean {
      const isThere = this.of(groupId).some((one) => one.key === key);
      this.replace(groupId, (one) => (one.key === key ? undefined : one));
      return isThere;
    }

    markLost(groupId: Id, lost: readonly Outgoing[]) {
      const keys = lost.map(({ key }) => key);
      this.replace(groupId, (one) => (keys.includes(one.key) ? { ...one, isLost: true } : one));
    }

    /**
     * Removes the messages that have arrived in the chat. Returns the ids of those to pin.
     *
     * `messages` are the latest ones of the chat, oldest first. Each confirms one message of the outbox at
     * most. Messages sent before the first of them stay undecided, unless `isWhole` says that these are all
     * messages of the chat.
     */
    recognise(groupId: Id, messages: readonly Message[], isWhole: boolean): Id[] {
      const waiting = this.of(groupId);
      if (!waiting.length) return [];
      const toPin: Id[] = [];
      /** Indexes of the messages that have confirmed one of the outbox already. */
      const taken = new Set<number>();
      const judged = new Map<string, Outgoing | undefined>();
      // Match undelivered messages last: if two have the same text, the other one has arrived.
      const inOrder = [false, true].flatMap((isLost) =>
        waiting.filter((one) => Boolean(one.isLost) === isLost),
      );
      for (const one of inOrder) {
        const before = messages.findLastIndex(({ id, sentAt }) =>
          one.after === undefined ? sentAt < one.saidAt - CLOCKS_MS : id === one.after,
        );
        if (before < 0 && !(isWhole && one.after === undefined)) continue;
        const proof = messages.findIndex(
          ({ sender, text }, place) =>
            place > before && !taken.has(place) && sender === UserStore.user.id && isSameText(text, one.text),
        );
        taken.add(proof);
        const shown = messages[proof];
        if (shown && one.isPinned) toPin.push(shown.id);
        judged.set(one.key, proof < 0 ? { ...one, after: messages.at(-1)?.id } : undefined);
      }
      this.replace(groupId, (one) => (judged.has(one.key) ? judged.get(one.key) : one));
      return toPin;
    }
  },
  'chat-outbox',
);
