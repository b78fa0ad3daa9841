import { pageStorage } from '@/device/pageStorage';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { session, userOf } from '@/services/session';

type GroupId = number | string;
type Drafts = Record<GroupId, string>;

const KEY = 'chat-drafts';

/** Another tab may have written since; another person's words are not shown. */
function readDrafts(): Drafts {
  try {
    const { owner, drafts } = JSON.parse(pageStorage.get(KEY) ?? '{}');
    return owner === userOf(session.token) ? Object(drafts) : {};
  } catch {
    return {};
  }
}

/** What somebody has typed and not sent, by group. It outlives a lost connection, another group and a reload. */
export const ChatDraftStore = createStore(
  class ChatDraftStore extends SimpleStore {
    private drafts = readDrafts();

    override reset() {
      super.reset();
      this.drafts = {};
      pageStorage.remove(KEY);
    }

    of(groupId: GroupId): string {
      return this.drafts[groupId] ?? '';
    }

    keep(groupId: GroupId, text: string) {
      const { [groupId]: _former, ...others } = readDrafts();
      this.drafts = text ? { ...others, [groupId]: text } : others;
      pageStorage.set(KEY, JSON.stringify({ owner: userOf(session.token), drafts: this.drafts }));
    }
  },
);
