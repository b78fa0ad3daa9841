import { observer } from 'mobx-react-lite';
import {
  type ReactNode,
  type Ref,
  startTransition,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { currentEntry, currentListState, type ListSegment } from '@/device/historyEntries';
import { RowsInView } from './RowsInView';

export type RenderItem<Item> = (row: { item: Item; index: number }) => ReactNode;

/** Rows per part. Twelve fill complete lines in one, two, three and four columns. */
const ROWS_PER_PART = 12;
/**
 * Number of new rows that are rendered before the observer has reported which ones are visible. Lists up to
 * this length are always rendered completely.
 */
const INITIALLY_RENDERED = 4 * ROWS_PER_PART;
/** Number of rows that fill a phone's screen, even with cards side by side. */
const DEFAULT_IN_SIGHT = 6;
const ESTIMATED_HEIGHT = 72;

interface PartProps<Item> {
  data: readonly Item[];
  renderItem: RenderItem<Item>;
  first: number;
  end: number;
  /** Undefined for short lists, which render all of their rows. */
  inView: RowsInView | undefined;
  isRenderedAtOnce: boolean;
  /** Heights from the last time the list was on screen, to restore the scroll position on back navigation. */
  segments: Record<number, ListSegment>;
}

/** Group of adjacent rows. Far from the viewport, an empty element of the same height replaces them. */
const Part = observer(function Part<Item>(props: PartProps<Item>) {
  const { data, renderItem, first, end, inView, isRenderedAtOnce, segments } = props;
  const element = useRef<HTMLDivElement>(null);
  const [placeholderHeight, setPlaceholderHeight] = useState(() => {
    const segment = segments[first];
    if (segment ? segment.isNear : isRenderedAtOnce) return undefined;
    return segment?.height ?? (end - first) * ESTIMATED_HEIGHT;
  });

  useEffect(() => {
    const part = element.current;
    if (!inView || !part) return undefined;
    return inView.watch(part, (isNear, height) => {
      // Elements of a hidden page have no height.
      if (height > 0) segments[first] = { height, isNear };
      if (isNear) setPlaceholderHeight(undefined);
      // Rows with the focus stay mounted.
      else if (height > 0 && !part.contains(document.activeElement)) {
        setPlaceholderHeight((currentHeight) => currentHeight ?? height);
      }
    });
  }, [inView, segments, first]);

  // Stores the height of the part when it unmounts.
  useLayoutEffect(() => {
    const part = element.current;
    return () => {
      const height = part?.offsetHeight;
      if (inView && height) segments[first] = { isNear: false, ...segments[first], height };
    };
  }, [inView, segments, first]);

  const isReplaced = inView !== undefined && placeholderHeight !== undefined;
  return (
    <div
      ref={element}
      className="InfiniteList--part"
      style={isReplaced ? { height: placeholderHeight } : undefined}
    >
      {!isReplaced &&
        data.slice(first, end).map((item, offset) => renderItem({ item, index: first + offset }))}
    </div>
  );
}) as <Item>(props: PartProps<Item>) => ReactNode;

interface RowsProps<Item> {
  data: readonly Item[];
  renderItem: RenderItem<Item>;
  /** Renders all rows, whether visible or not. */
  isWhole?: boolean;
  inSight?: number;
  name?: string;
  ref?: Ref<HTMLDivElement>;
  /** Shown below the rows once all of them are rendered. */
  children?: ReactNode;
}

/**
 * Whether to render all rows. The first render contains only the visible ones, for a fast first paint, unless
 * it has to restore a scroll position.
 */
function useAllRows(scrollLeft = 0): boolean {
  const [shouldRenderAll, setShouldRenderAll] = useState(() => Boolean(currentEntry().top || scrollLeft));
  // Not `useDeferredValue`: React would start the second render before the first rows are painted, and repeat
  // it while the page is suspended.
  useEffect(() => startTransition(() => setShouldRenderAll(true)), []);
  return shouldRenderAll;
}

/**
 * Rows of a list. Of a long list only the parts near the viewport are rendered, which keeps the page
 * responsive.
 */
export function Rows<Item>({
  data,
  renderItem,
  isWhole = false,
  inSight = DEFAULT_IN_SIGHT,
  name = '',
  ref,
  children,
}: RowsProps<Item>) {
  const [inView] = useState(() => new RowsInView());
  const [listState] = useState(() => currentListState(name));
  const rows = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => rows.current as HTMLDivElement);
  // Restores the horizontal scroll position. Recorded on scrolling, as `scrollLeft` may already be 0 on
  // unmount.
  useLayoutEffect(() => {
    const row = rows.current;
    if (!row) return undefined;
    if (listState.left) row.scrollLeft = listState.left;
    const storePosition = () => {
      listState.left = row.scrollLeft;
    };
    row.addEventListener('scroll', storePosition, { passive: true });
    return () => row.removeEventListener('scroll', storePosition);
  }, [listState]);

  const previousCount = useRef(0);
  const shouldRenderAll = useAllRows(listState.left) || data.length <= inSight;
  const count = shouldRenderAll ? data.length : inSight;
  useLayoutEffect(() => {
    previousCount.current = count;
  }, [count]);

  const parts = [];
  for (let first = 0; first < count; first += ROWS_PER_PART) {
    parts.push(
      <Part
        key={first}
        data={data}
        renderItem={renderItem}
        first={first}
        end={Math.min(first + ROWS_PER_PART, count)}
        inView={isWhole || count <= INITIALLY_RENDERED ? undefined : inView}
        isRenderedAtOnce={first < previousCount.current + INITIALLY_RENDERED}
        segments={listState.stretches}
      />,
    );
  }
  return (
    <>
      <div ref={rows} className="InfiniteList--rows">
        {parts}
      </div>
      {shouldRenderAll && children}
    </>
  );
}
