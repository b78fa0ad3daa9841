import { createStore } from '@/lib/BaseStore';
import { StoredByGroup } from './StoredByGroup';

/** Unsent text of the chat input, by group. */
export const ChatDraftStore = createStore(
  class ChatDraftStore extends StoredByGroup<string> {
    keep(groupId: number | string, text: string) {
      this.change(groupId, () => text || undefined);
    }
  },
  'chat-drafts',
);
