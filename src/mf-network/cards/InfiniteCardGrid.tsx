import type { ReactNode } from 'react';
import { InfiniteList, type InfiniteListProps } from '@/kit/lists/InfiniteList';
import type { Fetcher } from '@/services/createFetch';
import { useNetworkPages } from '../data/useNetworkPages';

/** Phones have room for one, wide screens for up to four. */
const CARD_WIDTH = 260;

interface InfiniteCardGridProps<Item>
  extends Pick<InfiniteListProps<Item>, 'renderItem' | 'fallback' | 'renderEmpty' | 'title' | 'className'> {
  /** The path that asks for the items, without page and size. */
  query: string;
  size?: number;
  /** Of the service that has them; without it that of the network. */
  fetcher?: Fetcher;
  /** Who or what an item is: the pages overlap where something new has come in meanwhile. */
  idOf: (item: Item) => number;
  /** Stands after the last item, once all are there. */
  end?: ReactNode;
}

function Grid<Item>({ query, size = 16, fetcher, idOf, end, ...list }: InfiniteCardGridProps<Item>) {
  const { data, onEndReached } = useNetworkPages<Item>(query, size, { fetcher });
  const items = [...new Map(data.map((item) => [idOf(item), item])).values()];
  return (
    <InfiniteList {...list} name={query} data={items} onEndReached={onEndReached} columnWidth={CARD_WIDTH}>
      {!onEndReached && end}
    </InfiniteList>
  );
}

/** The cards of all that a question finds, page by page. Another question starts another list. */
export const InfiniteCardGrid = <Item,>(grid: InfiniteCardGridProps<Item>): ReactNode => (
  <Grid key={grid.query} {...grid} />
);
