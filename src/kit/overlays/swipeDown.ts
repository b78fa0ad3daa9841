const MIN_DISTANCE_PX = 64;

function isScrolled(target: EventTarget | null, sheet: Element): boolean {
  for (let part = target as Element | null; part && part !== sheet; part = part.parentElement) {
    if (part.scrollTop > 0) return true;
  }
  return false;
}

/**
 * Lets the user drag a sheet down from any position, unless the content under the finger is scrolled. Returns a
 * function that ends this.
 */
export function addSwipeDown(element: HTMLElement, release: () => void): () => void {
  let start: { x: number; y: number } | undefined;
  let distance: number | undefined;

  const moveTo = (offset: number) => element.style.setProperty('--drawn', `${Math.max(0, offset)}px`);
  const begin = ({ touches }: TouchEvent) => {
    const [finger] = touches;
    start = finger && touches.length === 1 ? { x: finger.clientX, y: finger.clientY } : undefined;
    distance = undefined;
  };
  const drag = (event: TouchEvent) => {
    const [finger] = event.touches;
    if (!start || !finger) return;
    const down = finger.clientY - start.y;
    // The first move decides between dragging the sheet and scrolling.
    if (
      distance === undefined &&
      (down <= Math.abs(finger.clientX - start.x) || isScrolled(event.target, element))
    ) {
      start = undefined;
      return;
    }
    event.preventDefault();
    distance = down;
    moveTo(down);
  };
  const end = ({ type }: Event) => {
    if (distance === undefined) return;
    if (type === 'touchend' && distance >= MIN_DISTANCE_PX) release();
    // A closing sheet starts its exit animation from the current position.
    requestAnimationFrame(() => {
      if (!element.closest('[data-leaving]')) moveTo(0);
    });
    start = undefined;
    distance = undefined;
  };

  element.addEventListener('touchstart', begin, { passive: true });
  element.addEventListener('touchmove', drag, { passive: false });
  element.addEventListener('touchend', end);
  element.addEventListener('touchcancel', end);
  return () => {
    element.removeEventListener('touchstart', begin);
    element.removeEventListener('touchmove', drag);
    element.removeEventListener('touchend', end);
    element.removeEventListener('touchcancel', end);
  };
}
