import { useId, useLayoutEffect, useRef, useState } from 'react';
import { isSlotFilled, openSlot, type SlotName, type Slots } from './slots';

/** A place that another feature may fill. One that nobody fills leaves no trace. */
export function Slot<Name extends SlotName>({ name, ...values }: { name: Name } & Slots[Name]) {
  const id = useId();
  const place = useRef<HTMLDivElement>(null);
  const [openedAt] = useState(() => performance.now());
  // The same values are the same slot, however often its screen is drawn.
  const given = JSON.stringify(values);

  useLayoutEffect(() => {
    const { current: element } = place;
    return element ? openSlot({ id, name, values: JSON.parse(given), element, openedAt }) : undefined;
  }, [id, name, given, openedAt]);

  return isSlotFilled(name) ? <div ref={place} style={{ display: 'contents' }} /> : null;
}
