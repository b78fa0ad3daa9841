import { createStore } from '@/lib/BaseStore';
import type { Id } from './ChatFrame';
import { StoredByGroup } from './StoredByGroup';

/** Unsent text of the chat input, by group. */
export const ChatDraftStore = createStore(
  class ChatDraftStore extends StoredByGroup<string> {
    keep(groupId: Id, text: string) {
      this.change(groupId, () => text || undefined);
    }
  },
  'chat-drafts',
);
