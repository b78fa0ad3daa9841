export interface Person {
  locale: string;
  listener: string;
  keepsWorkers: boolean;
}

/** Runs in each page before its own scripts. Reports events that WebDriver doesn't. */
export function initScript({ locale, listener, keepsWorkers }: Person): void {
  const tell = (kind: string, text: string) => void navigator.sendBeacon(listener + kind, text);

  Object.defineProperty(navigator, 'language', { get: () => locale });
  Object.defineProperty(navigator, 'languages', { get: () => [locale] });
  if (!keepsWorkers && navigator.serviceWorker) {
    navigator.serviceWorker.register = () => new Promise(() => undefined);
  }

  window.addEventListener('error', ({ error }) => {
    if (error) tell('pageerror', `${error}\n${error.stack}`);
  });
  window.addEventListener('unhandledrejection', ({ reason }) => {
    tell('pageerror', `${reason}\n${reason?.stack ?? ''}`);
  });
  for (const level of ['log', 'info', 'warn', 'error'] as const) {
    const log = console[level];
    console[level] = (...parts: unknown[]) => {
      tell('console', parts.map(String).join(' '));
      log.apply(console, parts);
    };
  }

  if (window === window.top) {
    const turned = () => tell('framenavigated', window.location.href);
    turned();
    window.addEventListener('DOMContentLoaded', () => tell('domcontentloaded', window.location.href));
    window.addEventListener('popstate', turned);
    for (const change of ['pushState', 'replaceState'] as const) {
      const move = history[change];
      history[change] = (...args) => {
        move.apply(history, args);
        turned();
      };
    }
  }

  // Like on an iPhone: clicks only focus form fields, and `beforeunload` doesn't fire.
  window.addEventListener('beforeunload', (event) => event.stopImmediatePropagation(), true);
  const keepFromFocus = (event: Event) => {
    const pressed = event.target instanceof Element && event.target.closest('button, a, summary');
    if (!pressed) return;
    event.preventDefault();
    const around = pressed.parentElement?.closest<HTMLElement>('[tabindex]');
    if (around) around.focus({ preventScroll: true });
    else (document.activeElement as HTMLElement | null)?.blur();
  };
  window.addEventListener('mousedown', keepFromFocus, true);
}
