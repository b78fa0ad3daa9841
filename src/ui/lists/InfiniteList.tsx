import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { classNames } from '@/kit/classNames';
import { type RenderItem, Rows } from '@/kit/lists/Rows';
import { useEndReached } from '@/kit/lists/useEndReached';
import { ListEnd } from './ListEnd';
import './InfiniteList.css';

interface InfiniteListProps<Item> {
  data: readonly Item[];
  renderItem: RenderItem<Item>;
  /** Loads more, the first items too. It fails when it raises or answers an error value. */
  onEndReached?: () => unknown;
  /** Stands where the next items will be. */
  fallback?: ReactNode;
  renderEmpty?: () => ReactNode;
  title?: ReactNode;
  /** After the items. */
  children?: ReactNode;
  classes?: { root?: string; list?: string; title?: string };
}

/** A column of items that loads more before the user has come to its end. */
export const InfiniteList = observer(function InfiniteList<Item>({
  data,
  renderItem,
  onEndReached,
  fallback,
  renderEmpty,
  title,
  children,
  classes = {},
}: InfiniteListProps<Item>) {
  const end = useEndReached({ count: data.length, onEndReached });
  return (
    <div className={classNames('InfiniteList', classes.root)}>
      {title && <div className={classNames('InfiniteList--title', classes.title)}>{title}</div>}
      <Rows data={data} count={data.length} renderItem={renderItem} className={classes.list} />
      <ListEnd end={end}>{fallback}</ListEnd>
      {data.length === 0 && end.isOver && renderEmpty?.()}
      {children}
    </div>
  );
}) as <Item>(props: InfiniteListProps<Item>) => ReactNode;
