import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, it, vi } from 'vitest';
import { typeCard } from '../../../sandbox/testing/paymentFields';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { MVCacheConfig } from '../cache/MVCacheConfig';
import { MvCard } from './MvCard';

const sandbox = useSandbox();

async function open(person: string, given: { showWallet?: boolean; noSave?: boolean } = {}) {
  await sandbox.signIn(`${person}@mivelo.test`);
  const onSelect = vi.fn();
  const onError = vi.fn();
  const cache = new Map();
  await act(async () =>
    render(
      <MVCacheConfig provider={() => cache}>
        <MvCard {...given} onSelect={onSelect} onError={onError} />
      </MVCacheConfig>,
    ),
  );
  await waitFor(() => expect(onSelect).toHaveBeenCalled());
  return { onSelect, onError };
}

it('takes a first card as soon as it is complete, and says why one is refused', async () => {
  const { onSelect, onError } = await open('visitor');
  expect(onSelect).toHaveBeenLastCalledWith('');
  await typeCard('4000000000000002');
  await waitFor(() => expect(onError).toHaveBeenCalledWith('Your card was declined.'));
  await typeCard();
  await waitFor(() => expect(onSelect).toHaveBeenLastCalledWith({ type: 'CARD' }));
  expect(screen.getByText(/•••• 4242$/)).toBeTruthy();
});

it('replaces a card twice', async () => {
  await open('member');
  for (const [number, last4] of [
    ['5555555555554444', '4444'],
    ['378282246310005', '0005'],
  ]) {
    await userEvent.click(await screen.findByRole('button', { name: 'Change' }));
    await typeCard(number);
    await screen.findByText(new RegExp(`•••• ${last4}$`));
  }
});

it('uses a card without saving it', async () => {
  const { onSelect } = await open('visitor', { noSave: true });
  await typeCard();
  await waitFor(() => expect(onSelect).toHaveBeenLastCalledWith({ type: 'CARD' }));
  expect(sandbox.requests('/mv-financial/financial/saveCard')).toEqual([]);
});
