import { REQUEST_TIMEOUT_MS } from './request';
import { session, userOf } from './session';

/** How data of the back end are known to stores and data hooks: by the path that asks for them, such as "/findCard". */
type Path = string;

interface SharedData {
  data: unknown;
  since: number;
  /** Lets the store that shared them load them anew; says whether that worked. */
  reload: () => Promise<boolean | undefined>;
  /** A change has made them old, and the store loads them anew. Another change meanwhile has it ask once more. */
  isStale?: boolean;
}

interface Listener {
  /** A store has loaded it anew. */
  take?: (path: Path, data: unknown) => void;
  /** A change has made it old. */
  drop: (path: Path) => void;
}

const known = new Map<Path, SharedData>();
/** When a change came to what no store had shared yet. */
const changedBefore = new Map<Path, number>();
const listeners = new Set<Listener>();

let owner = userOf(session.token);
session.onChange(() => {
  if (userOf(session.token) === owner) return;
  owner = userOf(session.token);
  known.clear();
  changedBefore.clear();
});

/**
 * For a store: hands what it has loaded to the data hooks, also those of the micro-frontends, so that none asks for it
 * again. From then on the store is where a stale answer is replaced.
 */
export function cacheForHooks(path: Path, data: unknown, reload: SharedData['reload']): void {
  known.set(path, { data, since: Date.now(), reload });
  for (const { take } of listeners) take?.(path, data);
  const changedAt = changedBefore.get(path) ?? 0;
  changedBefore.delete(path);
  // So long the store may have been asking when the change came: what it has got is from before.
  if (Date.now() - changedAt < REQUEST_TIMEOUT_MS) invalidate(path);
}

/**
 * For a change: names what it has made stale, without the query. What is on screen is loaded anew, and the old data never
 * show again:
 *
 *     await postUms('/device/verifyDevice', { code, uuid });
 *     invalidate('/device/getRegisteredDevices');
 */
export function invalidate(...paths: Path[]): void {
  for (const path of paths) {
    const drop = () => listeners.forEach((listener) => void listener.drop(path));
    const source = known.get(path);
    if (!source) {
      changedBefore.set(path, Date.now());
      drop();
      continue;
    }
    source.isStale = true;
    // The hooks hear from the store, and ask for themselves only where it can't tell.
    void source.reload().then((isLoaded) => isLoaded || drop(), drop);
  }
}

/** For the caches of the data hooks. */
export const sharedCache = {
  get(path: Path): SharedData | undefined {
    const data = known.get(path);
    return data?.isStale ? undefined : data;
  },
  /** Whether a change has come since then. Of what a store shares the caches hear from that. */
  hasChanged: (path: Path, since: number): boolean => (changedBefore.get(path) ?? 0) >= since,
  listen(listener: Listener): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
