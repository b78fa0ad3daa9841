/** Short texts that a browser keeps for the whole site, across reloads. Where it refuses to, nothing is kept. */
export const pageStorage = {
  get(key: string): string | null {
    try {
      return localStorage.getItem(key);
    } catch {
      return null;
    }
  },

  set(key: string, value: string): void {
    try {
      localStorage.setItem(key, value);
    } catch {
      // The page works on without it.
    }
  },

  remove(key: string): void {
    try {
      localStorage.removeItem(key);
    } catch {
      // Then nothing is there.
    }
  },
};
