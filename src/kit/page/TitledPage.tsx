import { type ReactNode, Suspense } from 'react';
import { useLocation } from 'react-router';
import { renderAppError } from '../messages/AppErrorMessage';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import { useNavigateToUrl } from '../microFrontend/MicroFrontendContext';
import { PageColumn } from './PageColumn';
import { PageWrapper, type PageWrapperProps } from './PageWrapper';
import { useGoBack } from './useGoBack';

interface TitledPageProps extends Pick<PageWrapperProps, 'activeTab'> {
  title: string;
  action?: ReactNode;
  /** Shown immediately, as it needs no data. */
  head?: ReactNode;
  /** Shown while `children` load. */
  fallback: ReactNode;
  children: ReactNode;
}

/**
 * Page of a micro-frontend with a title and a back button, which stay visible while the content loads or when
 * it fails.
 */
export function TitledPage({ title, action, head, fallback, activeTab = 'home', children }: TitledPageProps) {
  const navigateToUrl = useNavigateToUrl();
  const goBack = useGoBack();

  return (
    <PageWrapper
      activeTab={activeTab}
      navigateToUrl={navigateToUrl}
      FullTopAppBarProps={{ mobileProps: { title, titleLine: true, onBack: goBack, action } }}
    >
      <PageColumn title={title} onBack={goBack} action={action}>
        {head}
        <ErrorBoundary fallback={renderAppError} resetBy={useLocation().pathname}>
          <Suspense fallback={fallback}>{children}</Suspense>
        </ErrorBoundary>
      </PageColumn>
    </PageWrapper>
  );
}
