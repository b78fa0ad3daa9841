import { type ReactNode, Suspense } from 'react';
import { PageWrapper } from '@/kit/frame/PageWrapper';
import { AppErrorMessage } from '@/kit/messages/AppErrorMessage';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { DevicesListSkeleton } from './devices/DevicesListSkeleton';
import './AccountPage.css';

interface AccountPageProps {
  title: string;
  /** Stands above the list and needs no data. */
  advice?: ReactNode;
  /** The list. */
  children: ReactNode;
}

const goBack = () => window.history.back();

/** A page that the account's settings lead to: a list of devices. Its way back stays when the list fails. */
export function AccountPage({ title, advice, children }: AccountPageProps) {
  return (
    <PageWrapper
      activeTab="home"
      navigateToUrl={useNavigateToUrl()}
      FullTopAppBarProps={{ mobileProps: { title, titleLine: true, onBack: goBack } }}
    >
      <div className="AccountPage">
        <h1 className="AccountPage--title">{title}</h1>
        {advice}
        <ErrorBoundary fallback={<AppErrorMessage />}>
          <Suspense fallback={<DevicesListSkeleton />}>{children}</Suspense>
        </ErrorBoundary>
      </div>
    </PageWrapper>
  );
}
