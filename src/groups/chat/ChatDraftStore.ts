import { createStore } from '@/lib/BaseStore';
import type { Id } from './ChatFrame';
import { KeptByGroup } from './KeptByGroup';

/** Unsent text of the chat input, by group. */
export const ChatDraftStore = createStore(
  class ChatDraftStore extends KeptByGroup<string> {
    keep(groupId: Id, text: string) {
      this.change(groupId, () => text || undefined);
    }
  },
  'chat-drafts',
);
