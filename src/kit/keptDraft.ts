import { keepDraftName, pageHere } from '@/device/pageTrail';
import { tabStorage } from '@/device/tabStorage';
import { session } from '@/services/session';
import { userStorage } from '@/services/userStorage';

const KEY = 'groupDraft';
/** Which draft is open in this tab. */
const OPEN = 'openGroupDraft';

interface Kept<Draft> {
  name: string;
  route: string;
  draft: Draft;
}

function readKept<Draft>(): Kept<Draft> | undefined {
  try {
    return JSON.parse(userStorage.get(KEY) ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * Keeps the draft of a new group. A reload, the way back to its page and a session that has expired go on with it; any other
 * visit starts anew.
 */
export function openDraft<Draft extends object>(route: string) {
  const kept = readKept<Draft>();
  const isSame = kept?.route === route && [pageHere().draft, tabStorage.get(OPEN)].includes(kept.name);
  const name = isSame ? kept.name : crypto.randomUUID();
  // The page may stand for a moment longer than the session. Then it must not take the place of what is kept.
  if (session.token) {
    tabStorage.set(OPEN, name);
    keepDraftName(name);
  }

  return {
    draft: isSame ? kept.draft : ({} as Partial<Draft>),
    keep: (draft: Draft) => userStorage.set(KEY, JSON.stringify({ name, route, draft })),
    /** The user has gone elsewhere. Whose session has ended comes back. */
    close() {
      if (session.token) tabStorage.remove(OPEN);
    },
  };
}
