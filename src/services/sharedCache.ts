import { REQUEST_TIMEOUT_MS } from './request';
import { session, userOf } from './session';

/** Identifies data of the back end: the path of its request, e.g. "/findCard". */
type Path = string;

interface SharedData {
  data: unknown;
  cachedAt: number;
  /** Reloads the data in the store that shared it. Resolves with whether that worked. */
  reload: () => Promise<boolean | undefined>;
  /** Out of date after a change, until the store has reloaded the data. */
  isStale?: boolean;
}

interface Listener {
  /** Called when a store has loaded new data. */
  take?: (path: Path, data: unknown) => void;
  /** Called when the data is out of date and has to be requested again. */
  drop: (path: Path) => void;
}

const entries = new Map<Path, SharedData>();
/** Times of changes to data that no store has shared yet. */
const invalidatedAt = new Map<Path, number>();
const listeners = new Set<Listener>();

let cachedUser = userOf(session.token);
session.onChange(() => {
  if (userOf(session.token) === cachedUser) return;
  cachedUser = userOf(session.token);
  entries.clear();
  invalidatedAt.clear();
});

/**
 * Passes a store's data on to the data hooks, including those of micro-frontends, so that they don't request
 * it again. When the data is out of date, `reload` is called.
 */
export function cacheForHooks(path: Path, data: unknown, reload: SharedData['reload']): void {
  entries.set(path, { data, cachedAt: Date.now(), reload });
  for (const { take } of listeners) take?.(path, data);
  const changedAt = invalidatedAt.get(path) ?? 0;
  invalidatedAt.delete(path);
  // The store may have sent its request before the change, so its data may be out of date.
  if (Date.now() - changedAt < REQUEST_TIMEOUT_MS) invalidate(path);
}

/**
 * Marks cached data as out of date after a change. A store reloads the data it has shared at once. Other data
 * is reloaded if it is on screen, or else when it is next needed. Pass paths without a query.
 *
 *     await postUms('/device/verifyDevice', { code, uuid });
 *     invalidate('/device/getRegisteredDevices');
 */
export function invalidate(...paths: Path[]): void {
  for (const path of paths) {
    const drop = () => listeners.forEach((listener) => void listener.drop(path));
    const entry = entries.get(path);
    if (!entry) {
      invalidatedAt.set(path, Date.now());
      drop();
      continue;
    }
    entry.isStale = true;
    // The hooks get the new data from the store. They only send their own request if the store fails.
    void entry.reload().then((isLoaded) => isLoaded || drop(), drop);
  }
}

/** Data that stores have shared, for the caches of the data hooks. */
export const sharedCache = {
  get(path: Path): SharedData | undefined {
    const entry = entries.get(path);
    return entry?.isStale ? undefined : entry;
  },
  /**
   * Whether data was invalidated since a point in time. Always false for data of a store, as the store passes
   * new versions to the caches itself.
   */
  hasChanged: (path: Path, since: number): boolean => (invalidatedAt.get(path) ?? 0) >= since,
  listen(listener: Listener): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
