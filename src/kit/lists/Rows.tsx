import { observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { RowsInView } from './RowsInView';

export type RenderItem<Item> = (row: { item: Item; index: number }) => ReactNode;

/** Twelve fill whole lines in one, two, three and four columns. */
const PART = 12;
/** So many new rows are drawn before it is known whether they are in view; a list that has no more stays whole. */
const DRAWN_AT_ONCE = 4 * PART;
/** What a row takes up that was never in view, in pixels. */
const USUAL_HEIGHT = 72;

/** How high the parts of a list were when it was last on screen, so that somebody who comes back finds the place again. */
const formerHeights = new WeakMap<object, Map<number, number>>();

function heightsOf(data: object): Map<number, number> {
  const heights = formerHeights.get(data) ?? new Map();
  formerHeights.set(data, heights);
  return heights;
}

interface PartProps<Item> {
  data: readonly Item[];
  renderItem: RenderItem<Item>;
  first: number;
  end: number;
  /** Only the parts of a long list ask what is in view. */
  inView: RowsInView | undefined;
  isDrawnAtOnce: boolean;
}

/** Neighbouring rows. Far from the window they are away, and only their height is left. */
const Part = observer(function Part<Item>(props: PartProps<Item>) {
  const { data, renderItem, first, end, inView, isDrawnAtOnce } = props;
  const element = useRef<HTMLDivElement>(null);
  const [heldHeight, setHeldHeight] = useState(() =>
    isDrawnAtOnce ? undefined : (heightsOf(data).get(first) ?? (end - first) * USUAL_HEIGHT),
  );

  useEffect(() => {
    const part = element.current;
    if (!inView || !part) return undefined;
    return inView.watch(part, (isNear, height) => {
      if (isNear) setHeldHeight(undefined);
      // A hidden screen has no heights, and what has the focus stays.
      else if (height > 0 && !part.contains(document.activeElement)) {
        heightsOf(data).set(first, height);
        setHeldHeight((heldBefore) => heldBefore ?? height);
      }
    });
  }, [inView, data, first]);

  // What is on screen at the end is measured before it goes.
  useLayoutEffect(() => {
    const part = element.current;
    return () => {
      if (inView && part?.offsetHeight) heightsOf(data).set(first, part.offsetHeight);
    };
  }, [inView, data, first]);

  const isAway = inView !== undefined && heldHeight !== undefined;
  return (
    <div ref={element} className="InfiniteList--part" style={isAway ? { height: heldHeight } : undefined}>
      {!isAway && data.slice(first, end).map((item, place) => renderItem({ item, index: first + place }))}
    </div>
  );
}) as <Item>(props: PartProps<Item>) => ReactNode;

interface RowsProps<Item> {
  data: readonly Item[];
  renderItem: RenderItem<Item>;
  /** Draws all rows, whatever is in view. */
  isWhole?: boolean;
  ref?: Ref<HTMLDivElement>;
}

/** The rows of a list. Of a long one only those near the window are drawn, so that a press is answered at once. */
export function Rows<Item>({ data, renderItem, isWhole = false, ref }: RowsProps<Item>) {
  const [inView] = useState(() => new RowsInView());
  const drawnBefore = useRef(0);
  const count = data.length;
  useLayoutEffect(() => {
    drawnBefore.current = count;
  }, [count]);

  const parts = [];
  for (let first = 0; first < count; first += PART) {
    parts.push(
      <Part
        key={first}
        data={data}
        renderItem={renderItem}
        first={first}
        end={Math.min(first + PART, count)}
        inView={isWhole || count <= DRAWN_AT_ONCE ? undefined : inView}
        isDrawnAtOnce={first < drawnBefore.current + DRAWN_AT_ONCE}
      />,
    );
  }
  return (
    <div ref={ref} className="InfiniteList--rows">
      {parts}
    </div>
  );
}
