export interface InitOptions {
  locale: string;
  eventsPath: string;
  keepsWorkers: boolean;
}

/** Runs in each page before its own scripts. Reports events that WebDriver doesn't. */
export function initScript({ locale, eventsPath, keepsWorkers }: InitOptions): void {
  const report = (kind: string, text: string) => void navigator.sendBeacon(eventsPath + kind, text);

  Object.defineProperty(navigator, 'language', { get: () => locale });
  Object.defineProperty(navigator, 'languages', { get: () => [locale] });
  if (!keepsWorkers && navigator.serviceWorker) {
    navigator.serviceWorker.register = () => new Promise(() => undefined);
  }

  window.addEventListener('error', ({ error }) => {
    if (error) report('pageerror', `${error}\n${error.stack}`);
  });
  window.addEventListener('unhandledrejection', ({ reason }) => {
    report('pageerror', `${reason}\n${reason?.stack ?? ''}`);
  });
  for (const level of ['log', 'info', 'warn', 'error'] as const) {
    const log = console[level];
    console[level] = (...parts: unknown[]) => {
      report('console', parts.map(String).join(' '));
      log.apply(console, parts);
    };
  }

  if (window === window.top) {
    const reportNavigation = () => report('framenavigated', window.location.href);
    reportNavigation();
    window.addEventListener('DOMContentLoaded', () => report('domcontentloaded', window.location.href));
    window.addEventListener('popstate', reportNavigation);
    for (const method of ['pushState', 'replaceState'] as const) {
      const originalMethod = history[method];
      history[method] = (...args) => {
        originalMethod.apply(history, args);
        reportNavigation();
      };
    }
  }

  // Like on an iPhone: clicks only focus form fields, and `beforeunload` doesn't fire.
  window.addEventListener('beforeunload', (event) => event.stopImmediatePropagation(), true);
  const preventFocus = (event: Event) => {
    const button = event.target instanceof Element && event.target.closest('button, a, summary');
    if (!button) return;
    event.preventDefault();
    const focusableParent = button.parentElement?.closest<HTMLElement>('[tabindex]');
    if (focusableParent) focusableParent.focus({ preventScroll: true });
    else (document.activeElement as HTMLElement | null)?.blur();
  };
  window.addEventListener('mousedown', preventFocus, true);
}
