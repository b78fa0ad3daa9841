import type { MicroFrontend, MountOptions } from '@/kit/microFrontend/contract';

export type LoadMicroFrontend = () => Promise<MicroFrontend>;

const started = new WeakMap<MicroFrontend, Promise<unknown>>();

/** Bootstraps a module once; concurrent callers share the promise. After a failure, the next call retries. */
export function startOnce(module: MicroFrontend, place: MountOptions): Promise<unknown> {
  const known = started.get(module) ?? module.bootstrap(place);
  started.set(module, known);
  known.catch(() => started.delete(module));
  return known;
}

/**
 * Loads and bootstraps a micro-frontend before it is mounted. Never rejects, because the mount reports the
 * errors.
 */
export const prepare = (load: LoadMicroFrontend, place: MountOptions): Promise<unknown> =>
  load()
    .then((module) => startOnce(module, place))
    .catch(() => undefined);
