import type { ReactNode, Ref } from 'react';
import { InfiniteList, type InfiniteListProps } from '@/kit/lists/InfiniteList';
import { NotFound, type NotFoundProps } from './NotFound';

type Given = Pick<InfiniteListProps<unknown>, 'fallback' | 'horizontal' | 'columnWidth' | 'className'>;

export interface ListProps<Item> extends Given, Pick<InfiniteListProps<Item>, 'data' | 'renderItem'> {
  /** Loads more. It fails when it raises or answers an error value. */
  onEndReached?: () => unknown;
  /** How many items are shown when there is no more to load. */
  limit?: number;
  /** Shows or hides the header whatever the data; otherwise it comes with the first item. */
  header?: boolean;
  renderHeader?: () => ReactNode;
  /** False for nothing at all when there are no items. */
  renderEmpty?: (() => ReactNode) | false;
  notFound?: NotFoundProps;
  getRef?: Ref<HTMLDivElement>;
}

/** Offered to features: the kit's list with a header, and the app's own words for an empty one. */
export function List<Item>({
  data,
  limit,
  header = data.length > 0,
  renderHeader,
  renderEmpty = () => <NotFound {...notFound} />,
  notFound,
  getRef,
  ...list
}: ListProps<Item>) {
  return (
    <InfiniteList
      {...list}
      data={limit === undefined || list.onEndReached ? data : data.slice(0, limit)}
      title={header && renderHeader?.()}
      renderEmpty={renderEmpty || undefined}
      rowsRef={getRef}
    />
  );
}
