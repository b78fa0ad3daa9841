import type { HostProps, MicroFrontend, ParcelProps } from '@/kit/microFrontend/contract';
import { type LoadMicroFrontend, startOnce } from './prepare';

export interface Parcel {
  update: (props: ParcelProps) => void;
  close: () => void;
}

/**
 * Mounts a micro-frontend in its own element inside `container`. The lifecycle functions run in sequence, so
 * closing waits for a pending mount. After a failure only the clean-up runs.
 */
export function openParcel(
  container: HTMLElement,
  load: LoadMicroFrontend,
  props: ParcelProps,
  onFailure: (error: unknown) => void,
): Parcel {
  const domElement = document.createElement('div');
  container.append(domElement);
  let isClosed = false;
  const hostProps = (given: ParcelProps): HostProps => ({
    ...given,
    domElement,
    // A late sign-in must not replace the account that the user has chosen since.
    onAuthSuccess: (payload) => isClosed || given.onAuthSuccess(payload),
  });
  let latest = hostProps(props);
  let mounted: MicroFrontend | undefined;

  let steps = Promise.resolve();
  let hasFailed = false;
  function then(step: () => Promise<unknown>): void {
    steps = steps.then(step).then(
      () => undefined,
      (error) => {
        hasFailed = true;
        onFailure(error);
      },
    );
  }

  then(async () => {
    const module = await load();
    await startOnce(module, latest);
    if (isClosed) return;
    await module.mount(latest);
    mounted = module;
  });

  return {
    update(next) {
      latest = hostProps(next);
      then(async () => {
        if (!hasFailed) await mounted?.update(latest);
      });
    },
    close() {
      isClosed = true;
      domElement.hidden = true;
      then(async () => {
        await mounted?.unmount(latest);
      });
      steps = steps.then(() => domElement.remove());
    },
  };
}
