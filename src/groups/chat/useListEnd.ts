import { useCallback, useEffect, useRef, useState } from 'react';

/** Whoever is so near to the end, in pixels, reads along. */
const NEAR = 60;
/** From here on there is a way back. */
const FAR = 500;

/** Keeps the end of a list in view while new rows come, unless somebody has scrolled up to read. */
export function useListEnd() {
  const list = useRef<HTMLDivElement>(null);
  const isFollowing = useRef(true);
  const before = useRef({ top: 0, height: 0, room: 0 });
  const [isAway, setAway] = useState(false);

  const follow = useCallback(() => {
    if (isFollowing.current && list.current) list.current.scrollTop = list.current.scrollHeight;
  }, []);

  // The rows as they are measured, and the room for them, such as when a phone's keyboard opens.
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
    const { scrollTop: top, scrollHeight: height, clientHeight: room } = list.current;
    const left = height - top - room;
    const { current: former } = before;
    // Lower rows, or another room for them, move the list as well: that is nobody's wish to leave.
    const isUpwards = top < former.top && height >= former.height && room === former.room;
    if (left < NEAR) isFollowing.current = true;
    else if (isUpwards) isFollowing.current = false;
    before.current = { top, height, room };
    setAway(left > FAR && !isFollowing.current);
  };

  return { list, isAway, follow, goToEnd, onScroll };
}
