import type { ReactNode } from 'react';
import { InfiniteList, type InfiniteListProps } from '@/kit/lists/InfiniteList';
import type { Fetcher } from '@/services/createFetch';
import { useNetworkPages } from '../data/useNetworkPages';

/** Column width in px: one column on phones, up to four on wide screens. */
export const CARD_WIDTH = 260;

interface InfiniteCardGridProps<Item>
  extends Pick<InfiniteListProps<Item>, 'renderItem' | 'fallback' | 'renderEmpty' | 'title' | 'className'> {
  /** API path without page parameters. */
  query: string;
  size?: number;
  /** Defaults to the network service. */
  fetcher?: Fetcher;
  /** Removes invalid items from a response. */
  read: (items: readonly Item[]) => readonly Item[];
  /** Hides items for which it returns false. */
  keep?: (item: Item) => boolean;
  /** Shown after the last item, once all pages are loaded. */
  end?: ReactNode;
}

function Grid<Item>({
  query,
  size = 16,
  fetcher,
  read,
  keep = () => true,
  end,
  ...list
}: InfiniteCardGridProps<Item>) {
  const pages = useNetworkPages<Item>(query, size, { fetcher, read });
  return (
    <InfiniteList {...list} {...pages} data={pages.data.filter(keep)} name={query} columnWidth={CARD_WIDTH}>
      {!pages.onEndReached && end}
    </InfiniteList>
  );
}

/** Card grid with infinite scrolling. A new query starts a new list. */
export const InfiniteCardGrid = <Item,>(grid: InfiniteCardGridProps<Item>): ReactNode => (
  <Grid key={grid.query} {...grid} />
);
