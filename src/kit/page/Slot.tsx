import { useId, useLayoutEffect, useRef, useState } from 'react';
import { isSlotFilled, openSlot, roomOf, type SlotName, type Slots } from './slots';
import { useRoom } from './useRoom';

type SlotProps<Name extends SlotName> = Slots[Name] & {
  name: Name;
  /** The height to keep for something that is sure to come, so that it moves nothing however late it is; what fills it may know, too. */
  room?: number | undefined;
};

/** A place that another feature may fill. One that nobody fills leaves no trace. */
export function Slot<Name extends SlotName>({ name, room: wanted, ...values }: SlotProps<Name>) {
  const id = useId();
  const place = useRef<HTMLDivElement>(null);
  const [mountedAt] = useState(() => performance.now());
  const [known] = useState(() => roomOf(name));
  const room = useRoom(place, wanted ?? known);
  const openedAt = room ? Number.POSITIVE_INFINITY : mountedAt;
  // The same values are the same slot, however often its screen is drawn.
  const given = JSON.stringify(values);

  useLayoutEffect(() => {
    const { current: element } = place;
    return element ? openSlot({ id, name, values: JSON.parse(given), element, openedAt }) : undefined;
  }, [id, name, given, openedAt]);

  return isSlotFilled(name) ? (
    <div
      ref={place}
      data-slot={name}
      data-room={room && true}
      style={room ? { display: 'grid', minHeight: room } : { display: 'contents' }}
    />
  ) : null;
}
