import { createStore } from '@/lib/BaseStore';
import { UserStore } from '@/stores/UserStore';
import type { Id } from './ChatFrame';
import { KeptByGroup } from './KeptByGroup';
import { isSameText, type Message } from './Message';

/** How something is said. */
export interface Manner {
  /** Pinned as soon as the chat shows it. */
  isPinned?: boolean;
}

/** What somebody has said and the chat doesn't show yet. */
export interface Outgoing extends Manner {
  key: string;
  text: string;
  /** The last message that the chat had before it, if that was there yet: only a later one can be it. */
  after: Id | undefined;
  /** By this device's clock. */
  saidAt: number;
  /** It is certain that the chat hasn't got it. */
  isLost?: boolean;
}

const NOTHING: readonly Outgoing[] = [];

/** So far may the clocks of a device and of the service be apart. */
const CLOCKS_MS = 60_000;

/** What is on its way into the chats, in the order in which it was said. */
export const ChatOutbox = createStore(
  class ChatOutbox extends KeptByGroup<readonly Outgoing[]> {
    /** Said in this tab. */
    #own = new Set<string>();

    override of(groupId: Id): readonly Outgoing[] {
      return super.of(groupId) ?? NOTHING;
    }

    /** Of what nobody knows yet whether it has arrived. */
    unanswered(groupId: Id): readonly Outgoing[] {
      return this.of(groupId).filter(({ isLost }) => !isLost);
    }

    /** The same, said in other tabs or before the page was loaded. */
    unansweredElsewhere(groupId: Id): readonly Outgoing[] {
      return this.unanswered(groupId).filter(({ key }) => !this.#own.has(key));
    }

    put(groupId: Id, text: string, after: Id | undefined, manner: Manner = {}): Outgoing {
      const outgoing = { ...manner, key: crypto.randomUUID(), text, after, saidAt: Date.now() };
      this.#own.add(outgoing.key);
      this.change(groupId, (former = NOTHING) => [...former, outgoing]);
      return outgoing;
    }

    /** Keeps what its chat can't take now, to be sent from there. */
    leave(groupId: Id, text: string, manner?: Manner) {
      this.markLost(groupId, [this.put(groupId, text, undefined, manner)]);
    }

    private replace(groupId: Id, next: (one: Outgoing) => Outgoing | undefined) {
      this.change(groupId, (former = NOTHING) => {
        const left = former.map(next).filter((one) => one !== undefined);
        return left.length ? left : undefined;
      });
    }

    /** Gives whether it was still there. */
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
     * Takes out what the chat shows by now. `messages` are its latest, oldest first; each is the proof of one. What was said
     * before the first of them can't be judged, unless `isWhole` says that there are no others. Gives the ids of those that
     * are to be pinned.
     */
    recognise(groupId: Id, messages: readonly Message[], isWhole: boolean): Id[] {
      const waiting = this.of(groupId);
      if (!waiting.length) return [];
      const toPin: Id[] = [];
      /** Where the proofs stand that are taken already. */
      const taken = new Set<number>();
      const judged = new Map<string, Outgoing | undefined>();
      // Of two with the same words, the one that was lost is the other.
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
