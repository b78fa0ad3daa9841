import type { ReactNode } from 'react';
import { InfiniteList, type InfiniteListProps } from '@/kit/lists/InfiniteList';
import type { Fetcher } from '@/services/createFetch';
import { useNetworkPages } from '../data/useNetworkPages';

/** Phones have room for one, wide screens for up to four. */
export const CARD_WIDTH = 260;

interface InfiniteCardGridProps<Item>
  extends Pick<InfiniteListProps<Item>, 'renderItem' | 'fallback' | 'renderEmpty' | 'title' | 'className'> {
  /** The path that asks for the items, without page and size. */
  query: string;
  size?: number;
  /** Of the service that has them; without it that of the network. */
  fetcher?: Fetcher;
  /** Leaves of an answer what can be shown. */
  read: (items: readonly Item[]) => readonly Item[];
  /** Leaves out the others. */
  keep?: (item: Item) => boolean;
  /** Stands after the last item, once all are there. */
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

/** The cards of all that a question finds, page by page. Another question starts another list. */
export const InfiniteCardGrid = <Item,>(grid: InfiniteCardGridProps<Item>): ReactNode => (
  <Grid key={grid.query} {...grid} />
);
