import { vi } from 'vitest';

type Test = (element: Element) => boolean;

/**
 * Replaces `IntersectionObserver`, as the test browser has no layout: the test decides which elements are in
 * view. Reports run outside of `act`, since React would drop an update that suspends inside of it.
 */
export function stubView(firstTest: Test) {
  let isInView = firstTest;
  const observers = new Set<ViewObserver>();

  class ViewObserver {
    #seen = new Map<Element, boolean | undefined>();
    constructor(readonly report: (entries: Partial<IntersectionObserverEntry>[]) => void) {
      observers.add(this);
    }
    observe(element: Element) {
      this.#seen.set(element, undefined);
      queueMicrotask(() => this.look());
    }
    unobserve(element: Element) {
      this.#seen.delete(element);
    }
    disconnect() {
      this.#seen.clear();
    }
    look() {
      const changed = [...this.#seen].filter(([element, before]) => isInView(element) !== before);
      if (changed.length === 0) return;
      for (const [element] of changed) this.#seen.set(element, isInView(element));
      this.report(
        changed.map(([target]) => ({
          target,
          isIntersecting: isInView(target),
          boundingClientRect: { height: 900 } as DOMRectReadOnly,
        })),
      );
    }
  }
  vi.stubGlobal('IntersectionObserver', ViewObserver);

  return (test: Test) => {
    isInView = test;
    for (const observer of observers) observer.look();
  };
}
