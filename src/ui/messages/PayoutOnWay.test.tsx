import { render, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { MovementWay } from '@/services/movements/Movement';
import { Movements } from '@/services/movements/Movements';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PayoutOnWay } from './PayoutOnWay';

const sandbox = useSandbox();
const euros = (value: number) => ({ value, currency: 'EUR' as const });
const isSaid = (words: RegExp) =>
  waitFor(() => expect(screen.getByRole('status').textContent).toMatch(words));

it('names what the bank gets, and says that it is on its way once the service has it', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('small@mivelo.test');
  let take = (_name: string): void => undefined;
  const sending = new Promise<string>((resolve) => {
    take = resolve;
  });
  const way: MovementWay = {
    kind: 'payout',
    drawId: () => 'id',
    send: () => sending,
    ask: async () => undefined,
    tell: () => undefined,
  };
  render(<PayoutOnWay />);
  const terms = { matter: '', amount: euros(5), arriving: euros(4), means: '1234', details: {} };
  void Movements.start(way, terms, () => true);
  await isSaid(/requesting your withdrawal of €\s4\.00/);
  take('name');
  await isSaid(/withdrawal of €\s4\.00 is on its way/);
});
