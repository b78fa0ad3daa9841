import type { ReactNode, Ref } from 'react';
import { InfiniteList, type InfiniteListProps } from '@/kit/lists/InfiniteList';
import { NotFound, type NotFoundProps } from './NotFound';

type InheritedProps = Pick<
  InfiniteListProps<unknown>,
  'fallback' | 'horizontal' | 'columnWidth' | 'className'
>;

export interface ListProps<Item>
  extends InheritedProps,
    Pick<InfiniteListProps<Item>, 'data' | 'renderItem'> {
  /** Loads more items. Counts as failed if it throws or returns an error value. */
  onEndReached?: () => unknown;
  /** Maximum number of items. Ignored if the list can load more. */
  limit?: number;
  /** Whether the header is shown. By default only if there are items. */
  header?: boolean;
  renderHeader?: () => ReactNode;
  /** Content of an empty list, or false to show nothing. */
  renderEmpty?: (() => ReactNode) | false;
  notFound?: NotFoundProps;
  getRef?: Ref<HTMLDivElement>;
}

/** The kit's `InfiniteList` with a header and a default message for empty lists. */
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
