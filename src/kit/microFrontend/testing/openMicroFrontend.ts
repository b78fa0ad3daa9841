import { act } from '@testing-library/react';
import { onTestFinished, vi } from 'vitest';
import type { HostProps, MicroFrontend } from '../contract';

/** Mounts a micro-frontend at a path, as the host does, and unmounts it after the test. */
export async function openMicroFrontend(module: MicroFrontend, path: string, props: Partial<HostProps> = {}) {
  window.history.replaceState(null, '', path);
  const domElement = document.createElement('div');
  document.body.append(domElement);
  const host = {
    name: '@mivelo/mf-test',
    basename: '/',
    lng: 'en',
    domElement,
    navigateToUrl: vi.fn<HostProps['navigateToUrl']>(),
    onAuthSuccess: vi.fn<HostProps['onAuthSuccess']>(),
    ...props,
  };
  await act(async () => {
    await module.bootstrap(host);
    await module.mount(host);
  });
  const close = async () => {
    await act(() => module.unmount(host));
    domElement.remove();
  };
  onTestFinished(close);
  return {
    ...host,
    close,
    /** Updates the props from the host. */
    tell: (changes: Partial<HostProps>) => act(() => module.update({ ...host, ...changes })),
  };
}
