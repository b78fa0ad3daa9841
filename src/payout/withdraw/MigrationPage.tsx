import useSWR from 'swr';
import { Translate } from '@/i18n/Translate';
import { isWide } from '@/kit/isWide';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { fetchFinancial } from '@/services/fetchers';
import { settle } from '@/services/settle';
import { makeStale } from '@/services/sharedData';
import { type FinancialStatus, holdsFormerProvider } from '@/stores/money/PayoutAccountStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { useFeedback } from '@/ui/messages/useFeedback';
import { BottomBar } from '@/ui/page/BottomBar';
import { Screen } from '@/ui/page/Screen';
import { FinancialApi } from '../FinancialApi';
import { refusalText } from '../refusalText';

const STATUS = '/financialStatus';
const WALLET = '/account/wallet';

const loadStatus = () => fetchFinancial<FinancialStatus>(STATUS);

/** Lets the owner of an account with the former payment provider ask support to move it. */
export default function MigrationPage() {
  const feedback = useFeedback();
  const { data, error, mutate, isValidating } = useSWR(STATUS, loadStatus, { revalidateOnFocus: true });
  const title = <Translate name="MigrationPage.title" />;
  if (!data) {
    const loading = { failure: error, onRetry: () => mutate(), isRetrying: isValidating };
    return <Screen title={title} isWaiting {...loading} />;
  }
  const { migrationsStatus } = data;
  // Support is done: nothing stands between the owner and the money any more.
  if (migrationsStatus === 'COMPLETED' && !holdsFormerProvider(data))
    return <RouterRedirect to="/withdraw" />;

  const askMigration = async () => {
    try {
      await settle(
        FinancialApi.askMigration(),
        async () => (await loadStatus()).migrationsStatus !== 'TO_MIGRATE',
      );
    } catch (failure) {
      const message = refusalText(failure, 'MigrationPage.error');
      if (message) feedback?.showFeedback({ severity: 'error', message });
      return;
    }
    feedback?.showFeedback({ severity: 'success', message: <Translate name="MigrationPage.success" /> });
    makeStale(STATUS);
    if (isWide()) NavigationStore.returnTo(WALLET);
  };

  return (
    <Screen title={title} onBack={() => NavigationStore.returnTo(WALLET)}>
      <p style={{ whiteSpace: 'pre-line' }}>
        <Translate name={`MigrationPage.${migrationsStatus}`} />
      </p>
      {migrationsStatus === 'TO_MIGRATE' && (
        <BottomBar variant="error" onClick={askMigration}>
          <Translate name="MigrationPage.migrate" />
        </BottomBar>
      )}
    </Screen>
  );
}
