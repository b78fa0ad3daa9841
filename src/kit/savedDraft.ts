import { currentEntry, setDraftName } from '@/device/historyEntries';
import { tabStorage } from '@/device/tabStorage';
import { session } from '@/services/session';
import { userStorage } from '@/services/userStorage';

const KEY = 'groupDraft';
/** Which draft is open in this tab. */
const OPEN = 'openGroupDraft';
const MOST = 5;
/** Browsers keep about five million letters for a site. */
const LONGEST = 4_000_000;

interface Kept<Draft> {
  name: string;
  route: string;
  draft: Draft;
}

/** The latest comes first. */
function readKept<Draft>(): Kept<Draft>[] {
  try {
    return [JSON.parse(userStorage.get(KEY) ?? '[]')].flat();
  } catch {
    return [];
  }
}

/** Other tabs have drafts of their own, which stay as long as there is room: one may hold a picture. */
function write<Draft>(latest: Kept<Draft>): void {
  const drafts = [latest, ...readKept<Draft>().filter(({ name }) => name !== latest.name)].slice(0, MOST);
  while (drafts.length > 1 && JSON.stringify(drafts).length > LONGEST) drafts.pop();
  userStorage.set(KEY, JSON.stringify(drafts));
}

/**
 * Keeps what is typed into a form, such as that of a new group. A reload, the way back to its page and a session that has
 * expired go on with it; any other visit starts anew.
 */
export function openDraft<Draft extends object>(route: string) {
  const ownNames = [currentEntry().draft, tabStorage.get(OPEN)];
  const kept = readKept<Draft>().find((one) => one.route === route && ownNames.includes(one.name));
  const name = kept?.name ?? crypto.randomUUID();
  // The page may stand for a moment longer than the session. Then it must not take the place of what is kept.
  if (session.token) {
    tabStorage.set(OPEN, name);
    setDraftName(name);
  }

  return {
    draft: kept?.draft ?? ({} as Partial<Draft>),
    keep: (draft: Draft) => write({ name, route, draft }),
    /** The user has gone elsewhere. Whose session has ended comes back. */
    close() {
      if (session.token) tabStorage.remove(OPEN);
    },
  };
}
