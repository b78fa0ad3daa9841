import type { Path } from 'react-router';
import { tabSecret } from '@/device/tabSecret';
import { holdsSecret } from '@/lib/address';
import { withTimeout } from '@/lib/withTimeout';

type Place = Pick<Path, 'pathname' | 'search'>;

/** How long a page that was loaded anew waits for what it knew. */
const PATIENCE_MS = 1000;

/** The whole queries of links, by the addresses that show in their place. */
const queries = new Map<string, string>();
/** The addresses of links that have just been opened. */
const news = new Set<string>();

const kept = tabSecret<[shown: string, query: string][]>('link');

/**
 * The secrets of links to the app: whoever has one acts in somebody's name. So they stand in no address, where the way back, a
 * log or another's script would find them. The tab remembers them until they have served.
 */
export const linkSecrets = {
  /** Takes the secrets out of an address that is about to open. */
  hide(address: string): string {
    const [, path = '', query = '', hash = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(address) ?? [];
    if (!holdsSecret(query)) return address;
    const open = query.split('&').filter((part) => !holdsSecret(part));
    const shown = path + (open.length > 0 ? `?${open.join('&')}` : '');
    queries.set(shown, `?${query}`);
    news.add(shown);
    void kept.keep([...queries]);
    return shown + hash;
  },

  /** The query at a place as the link had it. */
  query: ({ pathname, search }: Place): string => queries.get(pathname + search) ?? search,

  /** The same for whoever acts on a link as it opens, once: a later visit of the place is no link. */
  takeQuery: (place: Place): string =>
    news.delete(place.pathname + place.search) ? linkSecrets.query(place) : place.search,

  /** To be called once the page has been loaded: a reload opens its links again. Settles in any case. */
  async restore(): Promise<void> {
    // A link that has just been opened takes the place of those before.
    if (queries.size > 0) return;
    for (const [shown, query] of (await withTimeout(kept.read(), PATIENCE_MS)) ?? []) {
      queries.set(shown, query);
      news.add(shown);
    }
  },

  /** They have served, or somebody else is here now. */
  forget(): void {
    queries.clear();
    news.clear();
    void kept.forget();
  },
};
