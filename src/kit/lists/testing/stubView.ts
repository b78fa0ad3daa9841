import { vi } from 'vitest';

type ViewTest = (element: Element) => boolean;

/**
 * Replaces `IntersectionObserver`, as the test browser has no layout: the test decides which elements are in
 * view. Reports run outside of `act`, since React would drop an update that suspends inside of it.
 */
export function stubView(firstTest: ViewTest) {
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
      const changedEntries = [...this.#seen].filter(
        ([element, wasInView]) => isInView(element) !== wasInView,
      );
      if (changedEntries.length === 0) return;
      for (const [element] of changedEntries) this.#seen.set(element, isInView(element));
      this.report(
        changedEntries.map(([target]) => ({
          target,
          isIntersecting: isInView(target),
          boundingClientRect: { height: 900 } as DOMRectReadOnly,
        })),
      );
    }
  }
  vi.stubGlobal('IntersectionObserver', ViewObserver);

  return (test: ViewTest) => {
    isInView = test;
    for (const observer of observers) observer.look();
  };
}
