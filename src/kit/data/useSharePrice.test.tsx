import { act, render, screen } from '@testing-library/react';
import { it, vi } from 'vitest';
import { grantFeature } from '../../../sandbox/testing/grantFeature';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { MVCacheConfig } from '../cache/MVCacheConfig';
import { useSharePrice } from './useSharePrice';

const sandbox = useSandbox();

const group = {
  priceWithFee: { value: 5.88, currency: 'EUR' as const },
  fee: { value: 0.89, currency: 'EUR' as const },
  frequency: 'monthly' as const,
};

const Price = () => <p>Costs {useSharePrice(group, [], false).total.toString()}</p>;

it('includes the fee again when the user returns after the feature that waived it has expired', async () => {
  await sandbox.signIn('shopper@mivelo.test');
  const feature = grantFeature(200_161, 'NO_FEE');
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  const cache = new Map();
  render(
    <MVCacheConfig provider={() => cache}>
      <Price />
    </MVCacheConfig>,
  );
  while (!screen.queryByText('Costs € 4.99')) await act(() => vi.advanceTimersByTimeAsync(1));
  feature.at = '2020-01-01T00:00:00Z';
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  window.dispatchEvent(new Event('focus'));
  await act(() => vi.advanceTimersByTimeAsync(1));
  vi.useRealTimers();
  await screen.findByText('Costs € 5.88');
});
