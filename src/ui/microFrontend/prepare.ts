import type { MicroFrontend, MountOptions } from '@/kit/microFrontend/contract';

export type LoadMicroFrontend = () => Promise<MicroFrontend>;

const started = new WeakMap<MicroFrontend, Promise<unknown>>();

/** Bootstraps a module once; concurrent callers share the promise. After a failure, the next call retries. */
export function startOnce(module: MicroFrontend, options: MountOptions): Promise<unknown> {
  const bootstrapping = started.get(module) ?? module.bootstrap(options);
  started.set(module, bootstrapping);
  bootstrapping.catch(() => started.delete(module));
  return bootstrapping;
}

/**
 * Loads and bootstraps a micro-frontend before it is mounted. Never rejects, because the mount reports the
 * errors.
 */
export const prepare = (load: LoadMicroFrontend, options: MountOptions): Promise<unknown> =>
  load()
    .then((module) => startOnce(module, options))
    .catch(() => undefined);
