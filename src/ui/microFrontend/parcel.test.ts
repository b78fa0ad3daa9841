import { describe, expect, it, vi } from 'vitest';
import type { HostProps, ParcelProps } from '@/kit/microFrontend/contract';
import { sleep } from '@/lib/sleep';
import { openParcel } from './parcel';

const onAuthSuccess = vi.fn();
const props = (lng: string): ParcelProps => ({
  name: '@mivelo/mf-auth',
  navigateToUrl: () => undefined,
  onAuthSuccess,
  basename: '/',
  lng,
});

function prepare({ mount = async () => undefined }: { mount?: () => Promise<unknown> } = {}) {
  const steps: string[] = [];
  const recordStep = (step: string) => async (overrides: Partial<HostProps>) =>
    void steps.push(`${step} ${overrides.lng}`);
  const module = {
    bootstrap: vi.fn(recordStep('bootstrap')),
    mount: async (hostProps: HostProps) => {
      await recordStep('mount')(hostProps);
      hostProps.domElement.textContent = 'shown';
      await mount();
    },
    update: recordStep('update'),
    unmount: recordStep('unmount'),
  };
  const container = document.createElement('div');
  const onFailure = vi.fn();
  const open = () => openParcel(container, async () => module, props('en'), onFailure);
  const waitForSteps = () => sleep(5);
  return { steps, container, onFailure, open, settled: waitForSteps, module };
}

describe('openParcel', () => {
  it('bootstraps the module once, mounts and updates it, and cleans up', async () => {
    const { steps, container, open, settled } = prepare();
    const parcel = open();
    await settled();
    parcel.update(props('it'));
    parcel.close();
    await settled();
    expect(container.childElementCount).toBe(0);
    open();
    await settled();
    expect(steps).toEqual(['bootstrap en', 'mount en', 'update it', 'unmount it', 'mount en']);
  });

  it('unmounts after a pending mount when the route is left', async () => {
    const { steps, container, open, settled } = prepare({
      mount: () => sleep(2),
    });
    const parcel = open();
    await Promise.resolve();
    parcel.close();
    await settled();
    await settled();
    expect(container.childElementCount).toBe(0);
    expect(steps.filter((step) => step.startsWith('mount')).length).toBe(
      steps.filter((step) => step.startsWith('unmount')).length,
    );
  });

  it('ignores a sign-in that finishes after closing', async () => {
    const { open, settled, module } = prepare();
    const mount = vi.spyOn(module, 'mount');
    const parcel = open();
    await settled();
    const [mountProps] = mount.mock.lastCall ?? [];
    mountProps?.onAuthSuccess({ token: 'first' });
    parcel.close();
    mountProps?.onAuthSuccess({ token: 'late' });
    expect(onAuthSuccess.mock.calls).toEqual([[{ token: 'first' }]]);
  });

  it('reports a failed mount once and stops', async () => {
    const { steps, onFailure, open, settled } = prepare({
      mount: () => Promise.reject(new Error('no code')),
    });
    const parcel = open();
    await settled();
    parcel.update(props('it'));
    parcel.close();
    await settled();
    expect(onFailure).toHaveBeenCalledOnce();
    expect(steps).toEqual(['bootstrap en', 'mount en']);
  });
});
