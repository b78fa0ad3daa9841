import { type ReactNode, Suspense } from 'react';
import { renderAppError } from '../messages/AppErrorMessage';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import { useNavigateToUrl } from '../microFrontend/MicroFrontendContext';
import { PageColumn } from './PageColumn';
import { PageWrapper, type PageWrapperProps } from './PageWrapper';
import { useGoBack } from './useGoBack';

interface TitledPageProps extends Pick<PageWrapperProps, 'activeTab'> {
  title: string;
  /** Stands beside the title. */
  action?: ReactNode;
  /** Needs no data, so it is there at once. */
  head?: ReactNode;
  /** In place of what is still on its way. */
  waiting: ReactNode;
  children: ReactNode;
}

/** A page of a micro-frontend with a title and a way back, which stay when its content is late or fails. */
export function TitledPage({ title, action, head, waiting, activeTab = 'home', children }: TitledPageProps) {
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
        <ErrorBoundary fallback={renderAppError}>
          <Suspense fallback={waiting}>{children}</Suspense>
        </ErrorBoundary>
      </PageColumn>
    </PageWrapper>
  );
}
