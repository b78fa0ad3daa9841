import { createStore } from '@/lib/BaseStore';
import type { Id } from './ChatFrame';
import { KeptByGroup } from './KeptByGroup';

/** What somebody has typed and not sent. */
export const ChatDraftStore = createStore(
  class ChatDraftStore extends KeptByGroup<string> {
    keep(groupId: Id, text: string) {
      this.change(groupId, () => text || undefined);
    }
  },
  'chat-drafts',
);
