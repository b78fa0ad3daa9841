import type { MicroFrontend, MountOptions } from '@/kit/microFrontend/contract';

export type LoadMicroFrontend = () => Promise<MicroFrontend>;

const bootstraps = new WeakMap<MicroFrontend, Promise<unknown>>();

/** Bootstraps a module once; concurrent callers share the promise. After a failure, the next call retries. */
export function bootstrapOnce(module: MicroFrontend, options: MountOptions): Promise<unknown> {
  const bootstrapping = bootstraps.get(module) ?? module.bootstrap(options);
  bootstraps.set(module, bootstrapping);
  bootstrapping.catch(() => bootstraps.delete(module));
  return bootstrapping;
}

/**
 * Loads and bootstraps a micro-frontend before it is mounted. Never rejects, because the mount reports the
 * errors.
 */
export const preloadMicroFrontend = (load: LoadMicroFrontend, options: MountOptions): Promise<unknown> =>
  load()
    .then((module) => bootstrapOnce(module, options))
    .catch(() => undefined);
