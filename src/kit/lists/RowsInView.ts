type VisibilityListener = (isNear: boolean, height: number) => void;

/** Nearest scrollable ancestor, or null when the page itself scrolls. */
function scrollerOf(element: Element): Element | null {
  let ancestor = element.parentElement;
  while (ancestor && ancestor !== document.body) {
    const canScroll = /auto|scroll/.test(getComputedStyle(ancestor).overflowY);
    if (canScroll && ancestor.scrollHeight > ancestor.clientHeight) return ancestor;
    ancestor = ancestor.parentElement;
  }
  return null;
}

/** Reports which parts of a long list are near the viewport. All parts share one observer. */
export class RowsInView {
  #observer: IntersectionObserver | undefined;
  #reports = new Map<Element, VisibilityListener>();

  watch(part: Element, listener: VisibilityListener): () => void {
    this.#observer ??= new IntersectionObserver(this.#tell, {
      root: scrollerOf(part),
      rootMargin: '400px 0px',
    });
    this.#reports.set(part, listener);
    this.#observer.observe(part);
    return () => {
      this.#reports.delete(part);
      this.#observer?.unobserve(part);
    };
  }

  #tell = (entries: IntersectionObserverEntry[]) => {
    for (const { target, isIntersecting, boundingClientRect } of entries) {
      this.#reports.get(target)?.(isIntersecting, boundingClientRect.height);
    }
  };
}
