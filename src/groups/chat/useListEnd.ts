import { useCallback, useRef, useState } from 'react';

/** Whoever is so near to the end, in pixels, reads along. */
const NEAR = 60;
/** From here on there is a way back. */
const FAR = 500;

/** Keeps the end of a list in view while new rows come, unless somebody has scrolled up to read. */
export function useListEnd() {
  const list = useRef<HTMLDivElement>(null);
  const isFollowing = useRef(true);
  const before = useRef({ top: 0, height: 0 });
  const [isAway, setAway] = useState(false);

  const follow = useCallback(() => {
    if (isFollowing.current && list.current) list.current.scrollTop = list.current.scrollHeight;
  }, []);

  const goToEnd = useCallback(() => {
    isFollowing.current = true;
    follow();
  }, [follow]);

  const onScroll = () => {
    if (!list.current) return;
    const { scrollTop: top, scrollHeight: height, clientHeight } = list.current;
    const left = height - top - clientHeight;
    // Rows that turn out lower than thought move the list as well: that is nobody's wish to leave.
    const isUpwards = top < before.current.top && height >= before.current.height;
    if (left < NEAR) isFollowing.current = true;
    else if (isUpwards) isFollowing.current = false;
    before.current = { top, height };
    setAway(left > FAR && !isFollowing.current);
  };

  return { list, isAway, follow, goToEnd, onScroll };
}
