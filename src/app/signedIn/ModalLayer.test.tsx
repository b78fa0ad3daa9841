import { act, render, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { lazyScreen } from '@/kit/lazyScreen';
import { firstScreen } from '@/lib/firstScreen';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { ModalLayer } from './ModalLayer';

useSandbox();
afterEach(() => ModalStore.reset());

const openModal = () => act(() => ModalStore.pending('howWallet'));

it('loads a modal when it is opened, and unnamed modals after the first screen', async () => {
  const load = vi.fn(async () => ({ default: () => <p>How the wallet works</p> }));
  const HowWallet = lazyScreen(load);
  render(
    <ModalLayer
      modals={[{ name: 'howWallet', show: () => <HowWallet /> }, { show: () => <p>always there</p> }]}
    />,
  );
  expect(screen.queryByText('always there')).toBeNull();
  firstScreen.markReady();
  expect(await screen.findByText('always there')).toBeTruthy();
  expect(load).not.toHaveBeenCalled();
  openModal();
  expect(await screen.findByText('How the wallet works')).toBeTruthy();
  act(() => ModalStore.idle('howWallet'));
  expect(screen.queryByText('How the wallet works')).toBeNull();
});

it('shows an error if a modal fails to load, and reloads the page on the next attempt', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const reload = vi.spyOn(window.location, 'reload').mockReturnValue();
  const HowWallet = lazyScreen(async (): Promise<{ default: () => string }> => {
    throw new Error('lost');
  });
  render(<ModalLayer modals={[{ name: 'howWallet', show: () => <HowWallet /> }]} />);
  openModal();
  await waitFor(() => expect(ToastStore.opacity).toBe(1), { timeout: 4000 });
  expect(ModalStore.isIdle('howWallet')).toBe(true);
  expect(reload).not.toHaveBeenCalled();
  openModal();
  await waitFor(() => expect(reload).toHaveBeenCalledOnce());
});
