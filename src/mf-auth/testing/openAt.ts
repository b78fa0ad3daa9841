import { act, configure } from '@testing-library/react';
import { onTestFinished, vi } from 'vitest';
import type { HostProps } from '@/kit/microFrontend/contract';
import { mount, unmount, update } from '..';

// The first screen of a test file waits for its code.
configure({ asyncUtilTimeout: 4000 });
vi.setConfig({ testTimeout: 20_000 });

/** Mounts the account access at an address, as the host does, and takes it away after the test. */
export async function openAt(path: string, lng = 'en') {
  window.history.replaceState(null, '', path);
  const domElement = document.createElement('div');
  document.body.append(domElement);
  const host = {
    name: '@mivelo/mf-auth',
    basename: '/',
    lng,
    domElement,
    navigateToUrl: vi.fn<HostProps['navigateToUrl']>(),
    onAuthSuccess: vi.fn<HostProps['onAuthSuccess']>(),
  };
  await act(() => mount(host));
  const close = async () => {
    await act(() => unmount(host));
    domElement.remove();
  };
  onTestFinished(close);
  return {
    ...host,
    close,
    tell: (changes: Partial<HostProps>) => act(() => update({ ...host, ...changes })),
  };
}
