import { useCallback, useEffect, useRef, useState } from 'react';

/** Distance from the end, in px, within which the list scrolls along with new rows. */
const FOLLOW_DISTANCE = 60;
/** Distance from the end, in px, at which the button for scrolling to the end appears. */
const BUTTON_DISTANCE = 500;

/** Keeps a list scrolled to its end while rows are added, unless the user has scrolled up. */
export function useStickToEnd() {
  const list = useRef<HTMLDivElement>(null);
  const isFollowing = useRef(true);
  const lastPosition = useRef({ top: 0, height: 0, viewHeight: 0 });
  const [isAway, setAway] = useState(false);

  const follow = useCallback(() => {
    if (isFollowing.current && list.current) list.current.scrollTop = list.current.scrollHeight;
  }, []);

  // Stay at the end when a height changes, e.g. when the keyboard of a phone opens.
  useEffect(() => {
    if (!list.current) return undefined;
    const observer = new ResizeObserver(follow);
    for (const element of [list.current, ...list.current.children]) observer.observe(element);
    return () => observer.disconnect();
  }, [follow]);

  const goToEnd = useCallback(() => {
    isFollowing.current = true;
    follow();
  }, [follow]);

  const onScroll = () => {
    if (!list.current) return;
    const { scrollTop: top, scrollHeight: height, clientHeight: viewHeight } = list.current;
    const distance = height - top - viewHeight;
    const { current: previous } = lastPosition;
    // Height changes also move the list, so they don't count as scrolling by the user.
    const isUpwards = top < previous.top && height >= previous.height && viewHeight === previous.viewHeight;
    if (distance < FOLLOW_DISTANCE) isFollowing.current = true;
    else if (isUpwards) isFollowing.current = false;
    lastPosition.current = { top, height, viewHeight };
    setAway(distance > BUTTON_DISTANCE && !isFollowing.current);
  };

  return { list, isAway, follow, goToEnd, onScroll };
}
