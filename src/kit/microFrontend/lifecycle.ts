import type { HostProps, MicroFrontend } from './contract';

/** The steps that need the screens' code. */
export type Parcel = Omit<MicroFrontend, 'bootstrap'>;

/**
 * Makes the lifecycle of a micro-frontend whose screens load when it is first needed.
 * Its entry is fetched before the main app, so next to nothing may stand here.
 */
export function createLifecycle(load: () => Promise<Parcel>): MicroFrontend {
  const step = (name: keyof Parcel) => async (props: HostProps) => (await load())[name](props);
  return { bootstrap: load, mount: step('mount'), update: step('update'), unmount: step('unmount') };
}
