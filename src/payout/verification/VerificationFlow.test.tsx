import { screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import VerificationFlow from './VerificationFlow';

const sandbox = useSandbox();
const ACCOUNT = '/mv-financial/financial/v2/getAccount';

it('opens the status page, and offers a retry after a failed load', async () => {
  await sandbox.signIn('new-owner@mivelo.test');
  sandbox.fault({ path: ACCOUNT, status: 500 });
  renderInRouter(
    '/verification/',
    <MVCacheConfig>
      <VerificationFlow base="/verification" />
    </MVCacheConfig>,
  );
  (await screen.findByRole('button', { name: 'Try again' })).click();
  await screen.findByText('Account incomplete');
  await waitFor(() => expect(sandbox.requests(ACCOUNT)).toHaveLength(2));
});
