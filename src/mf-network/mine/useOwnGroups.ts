import { useNetworkPages } from '../data/useNetworkPages';
import type { OwnGroup, OwnTab } from './OwnGroup';

const paths = { pending: '/pending', joined: '/joined', created: '/mines' };

/** The groups of a tab, page by page. Those that the user has closed follow the open ones. */
export function useOwnGroups(tab: OwnTab) {
  const open = useNetworkPages<OwnGroup>(paths[tab]);
  const closed = useNetworkPages<OwnGroup>(tab === 'created' ? '/mines?active=false' : '');

  const loadMore = async () => {
    const isOver = !open.onEndReached || (await open.onEndReached());
    if (isOver) await closed.onEndReached?.();
  };

  return {
    data: open.onEndReached ? open.data : [...open.data, ...closed.data],
    onEndReached: open.onEndReached || closed.onEndReached ? loadMore : undefined,
  };
}
