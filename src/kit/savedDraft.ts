import { currentEntry, setDraftName } from '@/device/historyEntries';
import { tabStorage } from '@/device/tabStorage';
import { session } from '@/services/session';
import { userStorage } from '@/services/userStorage';

const DRAFTS_KEY = 'groupDraft';
const OPEN_DRAFT_KEY = 'openGroupDraft';
const MAX_DRAFTS = 5;
/** Browsers store about five million characters per site. */
const MAX_LENGTH = 4_000_000;

interface SavedDraft<Draft> {
  name: string;
  route: string;
  draft: Draft;
}

function readDrafts<Draft>(): SavedDraft<Draft>[] {
  try {
    return [JSON.parse(userStorage.get(DRAFTS_KEY) ?? '[]')].flat();
  } catch {
    return [];
  }
}

/** Also keeps the drafts of other tabs while there is room. Drafts with pictures are large. */
function saveDraft<Draft>(latest: SavedDraft<Draft>): void {
  const drafts = [latest, ...readDrafts<Draft>().filter(({ name }) => name !== latest.name)].slice(
    0,
    MAX_DRAFTS,
  );
  while (drafts.length > 1 && JSON.stringify(drafts).length > MAX_LENGTH) drafts.pop();
  userStorage.set(DRAFTS_KEY, JSON.stringify(drafts));
}

/**
 * Saves the input of a form, such as that for a new group. Restores it after a reload, a back navigation or
 * an expired session; any other visit starts with an empty form.
 */
export function openDraft<Draft extends object>(route: string) {
  const openNames = [currentEntry().draft, tabStorage.get(OPEN_DRAFT_KEY)];
  const saved = readDrafts<Draft>().find(
    (candidate) => candidate.route === route && openNames.includes(candidate.name),
  );
  const name = saved?.name ?? crypto.randomUUID();
  // A form may open shortly after the session has expired. It must not replace the saved draft.
  if (session.token) {
    tabStorage.set(OPEN_DRAFT_KEY, name);
    setDraftName(name);
  }

  return {
    name,
    draft: saved?.draft ?? ({} as Partial<Draft>),
    keep: (draft: Draft) => saveDraft({ name, route, draft }),
    /**
     * Call it when the user leaves the form. After an expired session, the draft stays open for the next
     * login.
     */
    close() {
      if (session.token) tabStorage.remove(OPEN_DRAFT_KEY);
    },
  };
}
