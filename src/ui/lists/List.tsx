import { observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useState } from 'react';
import { Spinner } from '@/kit/buttons/Spinner';
import { classNames } from '@/kit/classNames';
import { type RenderItem, Rows } from '@/kit/lists/Rows';
import { useEndReached } from '@/kit/lists/useEndReached';
import { ListEnd } from './ListEnd';
import { NotFound, type NotFoundProps } from './NotFound';
import './List.css';

/** How many more items each load shows. */
const STEP = 25;

export interface ListProps<Item> {
  data: readonly Item[];
  renderItem: RenderItem<Item>;
  /** Loads more. It fails when it raises or answers an error value. */
  onEndReached?: () => unknown;
  /** How many items are shown when there is no more to load. */
  limit?: number;
  horizontal?: boolean;
  /** Class that takes the place of the usual layout. */
  overflow?: string;
  style?: string;
  outerStyle?: string;
  /** Shows or hides the header whatever the data; otherwise it comes with the first item. */
  header?: boolean;
  renderHeader?: () => ReactNode;
  /** False for nothing at all when there are no items. */
  renderEmpty?: (() => ReactNode) | false;
  notFound?: NotFoundProps;
  getRef?: Ref<HTMLDivElement>;
}

/** Items with a header above and more below, loaded as the user scrolls the page. */
export const List = observer(function List<Item>({
  data,
  renderItem,
  onEndReached,
  limit = data.length,
  horizontal = false,
  overflow,
  style,
  outerStyle,
  header = data.length > 0,
  renderHeader,
  renderEmpty,
  notFound,
  getRef,
}: ListProps<Item>) {
  const [loadedLimit, setLoadedLimit] = useState(STEP);
  const count = Math.min(data.length, onEndReached ? loadedLimit : limit);
  const end = useEndReached({
    count,
    onEndReached,
    onLoaded: () => setLoadedLimit((before) => before + STEP),
  });
  const showEmpty = () => (renderEmpty ? renderEmpty() : renderEmpty !== false && <NotFound {...notFound} />);
  const layout = overflow ?? (horizontal ? 'List--line' : 'List--wrapping');

  return (
    <div className={classNames('List', outerStyle)}>
      {header && renderHeader?.()}
      {count > 0 && (
        <Rows
          ref={getRef}
          data={data}
          count={count}
          renderItem={renderItem}
          className={classNames(layout, style)}
          isWhole={horizontal}
        />
      )}
      {data.length === 0 && showEmpty()}
      {count > 0 && <ListEnd end={end}>{end.isLoading && <Spinner />}</ListEnd>}
    </div>
  );
}) as <Item>(props: ListProps<Item>) => ReactNode;
