import type { HostProps, MicroFrontend, ParcelProps } from '@/kit/microFrontend/contract';
import { bootstrapOnce, type LoadMicroFrontend } from './prepare';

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
  const hostProps = (parcelProps: ParcelProps): HostProps => ({
    ...parcelProps,
    domElement,
    // A late sign-in must not replace the account that the user has chosen since.
    onAuthSuccess: (payload) => isClosed || parcelProps.onAuthSuccess(payload),
  });
  let latestProps = hostProps(props);
  let mountedModule: MicroFrontend | undefined;

  let steps = Promise.resolve();
  let hasFailed = false;
  function addStep(step: () => Promise<unknown>): void {
    steps = steps.then(step).then(
      () => undefined,
      (error) => {
        hasFailed = true;
        onFailure(error);
      },
    );
  }

  addStep(async () => {
    const module = await load();
    await bootstrapOnce(module, latestProps);
    if (isClosed) return;
    await module.mount(latestProps);
    mountedModule = module;
  });

  return {
    update(nextProps) {
      latestProps = hostProps(nextProps);
      addStep(async () => {
        if (!hasFailed) await mountedModule?.update(latestProps);
      });
    },
    close() {
      isClosed = true;
      domElement.hidden = true;
      addStep(async () => {
        await mountedModule?.unmount(latestProps);
      });
      steps = steps.then(() => domElement.remove());
    },
  };
}
