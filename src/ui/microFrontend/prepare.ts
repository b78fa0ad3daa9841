import type { MicroFrontend, Place } from '@/kit/microFrontend/contract';

export type LoadMicroFrontend = () => Promise<MicroFrontend>;

const started = new WeakMap<MicroFrontend, Promise<unknown>>();

/** Whoever comes later waits for the same start; one that failed is forgotten. */
export function startOnce(module: MicroFrontend, place: Place): Promise<unknown> {
  const known = started.get(module) ?? module.bootstrap(place);
  started.set(module, known);
  known.catch(() => started.delete(module));
  return known;
}

/** Settles once the micro-frontend is ready to be mounted, or has failed to: what then is up to the mount. */
export const prepare = (load: LoadMicroFrontend, place: Place): Promise<unknown> =>
  load()
    .then((module) => startOnce(module, place))
    .catch(() => undefined);
