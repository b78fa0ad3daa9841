import { currentEntry, setDraftName } from '@/device/historyEntries';
import { tabStorage } from '@/device/tabStorage';
import { session } from '@/services/session';
import { userStorage } from '@/services/userStorage';

const KEY = 'groupDraft';
/** Key of the draft that is open in this tab. */
const OPEN = 'openGroupDraft';
const MOST = 5;
/** Browsers store about five million characters per site. */
const LONGEST = 4_000_000;

interface Kept<Draft> {
  name: string;
  route: string;
  draft: Draft;
}

/** Latest draft first. */
function readKept<Draft>(): Kept<Draft>[] {
  try {
    return [JSON.parse(userStorage.get(KEY) ?? '[]')].flat();
  } catch {
    return [];
  }
}

/** Also keeps the drafts of other tabs, as far as they fit: a draft may contain a picture. */
function write<Draft>(latest: Kept<Draft>): void {
  const drafts = [latest, ...readKept<Draft>().filter(({ name }) => name !== latest.name)].slice(0, MOST);
  while (drafts.length > 1 && JSON.stringify(drafts).length > LONGEST) drafts.pop();
  userStorage.set(KEY, JSON.stringify(drafts));
}

/**
 * Saves the input of a form, such as that for a new group. Restores it after a reload, a back navigation or
 * an expired session; any other visit starts with an empty form.
 */
export function openDraft<Draft extends object>(route: string) {
  const ownNames = [currentEntry().draft, tabStorage.get(OPEN)];
  const kept = readKept<Draft>().find((one) => one.route === route && ownNames.includes(one.name));
  const name = kept?.name ?? crypto.randomUUID();
  // A form may open shortly after the session has expired. It must not replace the saved draft.
  if (session.token) {
    tabStorage.set(OPEN, name);
    setDraftName(name);
  }

  return {
    draft: kept?.draft ?? ({} as Partial<Draft>),
    keep: (draft: Draft) => write({ name, route, draft }),
    /**
     * Call it when the user leaves the form. After an expired session, the draft stays open for the next
     * login.
     */
    close() {
      if (session.token) tabStorage.remove(OPEN);
    },
  };
}
