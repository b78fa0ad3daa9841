import { act, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { createMouseEvent } from '@/kit/overlays/testing/press';
import { sleep } from '@/lib/sleep';
import { PayoutAccountStore } from '@/stores/money/PayoutAccountStore';
import { WalletStore } from '@/stores/money/WalletStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import PaymentHistory from './PaymentHistory';

const sandbox = useSandbox();

it('loads the fee rule that explains the cost of a withdrawal, even after an outage', async () => {
  await sandbox.signIn('history@mivelo.test');
  const path = '/mv-financial/financial/getPayoutFeeDetails';
  sandbox.fault({ path, status: 503, times: 99 });
  renderInRouter('/payment-history', <PaymentHistory />);
  await waitFor(() => expect(sandbox.requests(path)).toMatchObject([{ status: 503 }]));
  sandbox.state.faults = [];
  await waitFor(() => {
    window.dispatchEvent(new Event('online'));
    expect(PayoutAccountStore.feeDetails).toBeDefined();
  });
});

it('ignores a click on "Cancel refund" that hits another payment, as a new one has just moved the rows', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('history@mivelo.test');
  renderInRouter('/payment-history', <PaymentHistory />);
  const button = await screen.findByRole('button', { name: 'Cancel refund' });
  await sleep(450);
  const { history } = WalletStore;
  const [newest] = history.data;
  act(() => history.set('data', [{ ...newest, walletActivityId: 900_001 }, ...history.data]));
  const tap = ['pointerdown', 'click'].map((type) => button.dispatchEvent(createMouseEvent(type, 100, 1)));
  expect(tap).toEqual([false, false]);
});
