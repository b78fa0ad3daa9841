import { Suspense, useState } from 'react';
import { useLocation } from 'react-router';
import useSWR from 'swr';
import { FeatureTexts } from '@/i18n/FeatureTexts';
import { findRow } from '@/lib/matchRow';
import { sleep } from '@/lib/sleep';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { Screen } from '@/ui/page/Screen';
import { isPending } from '../FinancialAccount';
import { FinancialApi } from '../FinancialApi';
import { FinancialAccountContext, type VerificationBase } from './FinancialAccountContext';
import { leaveWhenDone } from './status/leaveVerification';
import texts from './texts';
import { verificationPages } from './verificationPages';

const POLL_MS = 30_000;

/** Delay until the provider's responses include a change. */
const PROVIDER_DELAY_MS = 1000;

async function loadVerificationData() {
  const [financialAccount, personalDetails, bankAccount] = await Promise.all([
    FinancialApi.getAccount(),
    FinancialApi.getPersonalDetails(),
    FinancialApi.getBankAccount(),
  ]);
  return { financialAccount, personalDetails, bankAccount };
}

/**
 * Pages on which users verify their identity and bank account with the payment provider. All pages share the
 * loaded data.
 */
export default function VerificationFlow({ base }: { base: VerificationBase }) {
  const { pathname } = useLocation();
  const [isReloading, setReloading] = useState(false);
  const page = findRow(verificationPages, pathname.slice(base.length) || '/')?.row;

  const { data, error, mutate, isValidating } = useSWR('fetchUserVerificationData', loadVerificationData, {
    refreshInterval: (latest) =>
      page?.isPolled && latest && isPending(latest.financialAccount) ? POLL_MS : 0,
    // SWR stops polling after an error. The retry resumes it.
    onErrorRetry: (_failure, _key, _options, retry, { retryCount }) => {
      setTimeout(() => retry({ retryCount }), POLL_MS);
    },
  });

  if (!data || !page) {
    return <Screen isLoading failure={error} onRetry={() => mutate()} isRetrying={isValidating} />;
  }

  const invalidateData = async () => {
    setReloading(true);
    await sleep(PROVIDER_DELAY_MS);
    await mutate();
    setReloading(false);
    await leaveWhenDone();
  };
  const isPayout = base === '/payout/verification';
  return (
    <FinancialAccountContext value={{ ...data, base, isPayout, invalidateData, isReloading }}>
      <Suspense fallback={<TopProgressBar />}>
        <FeatureTexts of={texts} />
        {page.show()}
      </Suspense>
    </FinancialAccountContext>
  );
}
