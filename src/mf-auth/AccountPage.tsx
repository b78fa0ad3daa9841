import { type ReactNode, Suspense } from 'react';
import { hasPageBefore } from '@/device/backSteps';
import { insteadOfFailed } from '@/kit/messages/AppErrorMessage';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { PageColumn } from '@/kit/page/PageColumn';
import { PageWrapper } from '@/kit/page/PageWrapper';
import { DevicesListSkeleton } from './devices/DevicesListSkeleton';

interface AccountPageProps {
  title: string;
  /** Stands above the list and needs no data. */
  advice?: ReactNode;
  /** The list. */
  children: ReactNode;
}

/** A page that the account's settings lead to: a list of devices. Its way back stays when the list fails. */
export function AccountPage({ title, advice, children }: AccountPageProps) {
  const navigateToUrl = useNavigateToUrl();
  const goBack = hasPageBefore() ? () => window.history.back() : undefined;

  return (
    <PageWrapper
      activeTab="home"
      navigateToUrl={navigateToUrl}
      FullTopAppBarProps={{ mobileProps: { title, titleLine: true, onBack: goBack } }}
    >
      <PageColumn title={title} onBack={goBack}>
        {advice}
        <ErrorBoundary fallback={insteadOfFailed}>
          <Suspense fallback={<DevicesListSkeleton />}>{children}</Suspense>
        </ErrorBoundary>
      </PageColumn>
    </PageWrapper>
  );
}
