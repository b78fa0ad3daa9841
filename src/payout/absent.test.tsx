import { screen } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import PayoutPage from './page/PayoutPage';
import VerificationFlow from './verification/VerificationFlow';

const sandbox = useSandbox();
const VERIFICATION = '/payout/verification';

beforeEach(() => LanguageStore.init('en'));

it('orders no euros from a wallet in a currency that the app doesn’t know yet', async () => {
  await sandbox.signIn('history@mivelo.test');
  const body = { availableBalance: { value: 250, currency: 'RON' } };
  sandbox.fault({ path: '/mv-financial/financial/wallet/getWalletBalance', status: 200, body, times: 9 });
  renderInRouter(
    '/payout',
    <MVCacheConfig>
      <PayoutPage />
    </MVCacheConfig>,
  );
  await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('Sum withdrawn')).toBeNull();
});

// Each case uses another account, because loaded data is cached for the next page.
it.each([
  ['owner', 'fee rule', 'getPayoutFeeDetails', '/payout', 'Sum withdrawn'],
  ['small', 'balance', 'wallet/getWalletBalance', '/payout', 'Sum withdrawn'],
  ['leaver', 'history', 'wallet/getWalletHistory', '/payout', 'Sum withdrawn'],
  ['refused', 'account', 'v2/getAccount', `${VERIFICATION}/details`, 'Name'],
  ['new-owner', 'personal details', 'v2/getPersonalDetails', `${VERIFICATION}/edit/details`, 'Postal code'],
  ['no-bank', 'personal details', 'v2/getPersonalDetails', `${VERIFICATION}/edit/bank-account`, 'Save'],
])(
  'opens for %s@mivelo.test although the service returns no %s (%s, %s)',
  async (userName, _case, apiPath, pagePath, text) => {
    await sandbox.signIn(`${userName}@mivelo.test`);
    sandbox.fault({ path: `/mv-financial/financial/${apiPath}`, status: 200, body: null, times: 9 });
    const page = pagePath === '/payout' ? <PayoutPage /> : <VerificationFlow base={VERIFICATION} />;
    renderInRouter(pagePath, <MVCacheConfig>{page}</MVCacheConfig>);
    expect((await screen.findAllByText(text, undefined, { timeout: 9000 })).length).toBeGreaterThan(0);
  },
);
