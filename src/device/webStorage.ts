/** Storage for short texts. If the browser blocks it, nothing is stored and nothing throws. */
export const webStorage = (kind: 'localStorage' | 'sessionStorage') => ({
  get(key: string): string | null {
    try {
      return window[kind].getItem(key);
    } catch {
      return null;
    }
  },

  set(key: string, value: string): void {
    try {
      window[kind].setItem(key, value);
    } catch {
      // Storage is optional.
    }
  },

  remove(key: string): void {
    try {
      window[kind].removeItem(key);
    } catch {
      // Without storage, nothing needs to be removed.
    }
  },

  keys(): string[] {
    try {
      return Object.keys(window[kind]);
    } catch {
      return [];
    }
  },
});
