import { createStore } from '@/lib/BaseStore';
import { UserStore } from '@/stores/UserStore';
import type { Id } from './ChatFrame';
import { KeptByGroup } from './KeptByGroup';
import type { Message } from './Message';

/** What somebody has said and the chat doesn't show yet. */
export interface Outgoing {
  key: string;
  text: string;
  /** When the last message before it was sent, by the service's clock: what is older can't be it. */
  since: number;
  /** It is certain that the chat hasn't got it. */
  isLost?: boolean;
}

const NOTHING: readonly Outgoing[] = [];

/** What is on its way into the chats, in the order in which it was said. */
export const ChatOutbox = createStore(
  class ChatOutbox extends KeptByGroup<readonly Outgoing[]> {
    override of(groupId: Id): readonly Outgoing[] {
      return super.of(groupId) ?? NOTHING;
    }

    put(groupId: Id, text: string, since: number): Outgoing {
      const outgoing = { key: crypto.randomUUID(), text, since };
      this.change(groupId, (former = NOTHING) => [...former, outgoing]);
      return outgoing;
    }

    remove(groupId: Id, removed: Outgoing) {
      this.change(groupId, (former = NOTHING) => {
        const left = former.filter(({ key }) => key !== removed.key);
        return left.length ? left : undefined;
      });
    }

    markLost(groupId: Id, lost: readonly Outgoing[]) {
      const keys = lost.map(({ key }) => key);
      this.change(groupId, (former) =>
        former?.map((one) => (keys.includes(one.key) ? { ...one, isLost: true } : one)),
      );
    }

    /** A message that is new to the chat may be one of these, whose answer was lost. */
    recognise(groupId: Id, { sender, text, sentAt }: Message) {
      if (sender !== UserStore.user.id) return;
      const arrived = this.of(groupId).find((one) => one.text.trim() === text.trim() && sentAt >= one.since);
      if (arrived) this.remove(groupId, arrived);
    }
  },
  'chat-outbox',
);
