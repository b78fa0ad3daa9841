import { act } from '@testing-library/react';
import { onTestFinished, vi } from 'vitest';
import type { HostProps } from '@/kit/microFrontend/contract';
import { mount, unmount, update } from '..';
// The screens come by themselves, but then the first test would wait for their code.
import '../parcel';
import '../devices/DevicesPage';
import '../loginActivity/LoginActivityPage';
import '../registration/DeviceRegistrationWizard';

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
