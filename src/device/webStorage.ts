/** Short texts that the browser keeps for the site across reloads. Where it refuses to, nothing is kept. */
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
      // The page works on without it.
    }
  },

  remove(key: string): void {
    try {
      window[kind].removeItem(key);
    } catch {
      // Then nothing is there.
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
