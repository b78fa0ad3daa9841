import { observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { classNames } from '@/kit/classNames';
import { RowsInView } from './RowsInView';
import './Rows.css';

export type RenderItem<Item> = (row: { item: Item; index: number }) => ReactNode;

/** Twelve fill whole lines in one, two, three and four columns. */
const PART = 12;
/** So many new rows are drawn before it is known whether they are in view; a list that has no more stays whole. */
const DRAWN_AT_ONCE = 4 * PART;
/** What a row takes up that was never in view, in pixels. */
const USUAL_HEIGHT = 72;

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
  const [heldHeight, setHeldHeight] = useState(isDrawnAtOnce ? undefined : (end - first) * USUAL_HEIGHT);

  useEffect(() => {
    const part = element.current;
    if (!inView || !part) return undefined;
    return inView.watch(part, (isNear, height) => {
      if (isNear) setHeldHeight(undefined);
      // A hidden screen has no heights, and what has the focus stays.
      else if (height > 0 && !part.contains(document.activeElement)) {
        setHeldHeight((heldBefore) => heldBefore ?? height);
      }
    });
  }, [inView]);

  const isAway = inView !== undefined && heldHeight !== undefined;
  return (
    <div ref={element} className="Rows--part" style={isAway ? { height: heldHeight } : undefined}>
      {!isAway && data.slice(first, end).map((item, place) => renderItem({ item, index: first + place }))}
    </div>
  );
}) as <Item>(props: PartProps<Item>) => ReactNode;

interface RowsProps<Item> {
  data: readonly Item[];
  /** How many of them are shown. */
  count: number;
  renderItem: RenderItem<Item>;
  /** Lays out the rows: every part of the list takes over the container's direction, wrapping and gaps. */
  className?: string;
  /** Draws all rows, whatever is in view. */
  isWhole?: boolean;
  ref?: Ref<HTMLDivElement>;
}

/** The rows of a list. Of a long one only those near the window are drawn, so that a press is answered at once. */
export function Rows<Item>({ data, count, renderItem, className, isWhole = false, ref }: RowsProps<Item>) {
  const [inView] = useState(() => new RowsInView());
  const drawnBefore = useRef(0);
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
    <div ref={ref} className={classNames('Rows', className)}>
      {parts}
    </div>
  );
}
