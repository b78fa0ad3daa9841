import type { ReactNode } from 'react';
import { type Middleware, SWRConfig } from 'swr';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { PageWrapper, type PageWrapperProps } from '@/kit/page/PageWrapper';
import { Skeleton } from '@/kit/page/Skeleton';
import { SidebarSkeleton } from '@/kit/page/sidebar/SidebarSkeleton';
import { DesktopHeaderSkeleton } from '@/kit/page/topBar/DesktopHeaderSkeleton';
import { MobileHeaderSkeleton } from '@/kit/page/topBar/MobileHeaderSkeleton';
import { PageHeader } from '../page/PageHeader';
import { Sample } from './Sample';
import { samplePhoto } from './samplePhoto';
import './Bars.css';

const responses: Record<string, unknown> = {
  '/getUserInfo': { name: 'Giulia', surname: 'Bianchi', image: samplePhoto, trust: 87, verified: true },
  '/notificationsSummary': { notRead: 3 },
  '/getRiskManagementStatus': { createNewGroup: false },
  '/getConfigurations': { 'frontEnd.referral.enabled': '1' },
  '/user-experiments': [{ name: 'MV_STORE', variant: 'B' }],
};

/** Mocks the responses for a signed-in user. */
const mockResponses: Middleware = (useNext) => (key, fetcher, options) => {
  const name = Object.keys(responses).find((path) => String(key).endsWith(path));
  const respond = () => new Promise<never>((done) => setTimeout(done, 300, name && responses[name]));
  return useNext(key, name ? respond : fetcher, options);
};

const Screen = ({ children }: { children: ReactNode }) => (
  <div className="GalleryScreen">
    <div>{children}</div>
  </div>
);

const navigateToUrl = (path: string) => console.info('to', path);

const Frame = (props: Partial<PageWrapperProps>) => (
  <Screen>
    <PageWrapper activeTab="home" navigateToUrl={navigateToUrl} {...props}>
      <div style={{ display: 'grid', gap: 16, padding: 20 }}>
        {[1, 2, 3, 4, 5].map((row) => (
          <Skeleton key={row} height={120} />
        ))}
      </div>
    </PageWrapper>
  </Screen>
);

function Skeletons() {
  const headerProps = {
    title: 'x',
    subtitle: 'x',
    showUserInfo: true,
    showNotification: true,
    showSearch: true,
  };
  return useIsWide() ? (
    <>
      <DesktopHeaderSkeleton />
      <SidebarSkeleton showSidebar />
    </>
  ) : (
    <MobileHeaderSkeleton {...headerProps} showReferral onBack={() => undefined} />
  );
}

export default function Bars() {
  return (
    <SWRConfig value={{ use: [mockResponses] }}>
      <Sample name="a home page with everything">
        <Frame
          hasNavBar
          FullTopAppBarProps={{
            mobileProps: {
              title: 'Sharing Network',
              subtitle: 'What do you want to share?',
              showNotification: true,
              showUserInfo: true,
              showSearch: true,
              showReferral: true,
            },
          }}
        />
      </Sample>
      <Sample name="a page below a main section: title, back button">
        <Frame
          activeTab="groups"
          FullTopAppBarProps={{
            mobileProps: {
              title: 'I gruppi di Massimiliano Alessandro Della Valle',
              titleLine: true,
              onBack: () => undefined,
            },
          }}
        />
      </Sample>
      <Sample name="for guests">
        <Frame
          isPublic
          FullTopAppBarProps={{
            mobileProps: {
              title: 'Sharing Network',
              subtitle: 'What do you want to share?',
              showSearch: true,
            },
          }}
        />
      </Sample>
      <Sample name="loading">
        <Screen>
          <Skeletons />
        </Screen>
      </Sample>
      <Sample name="main app: title of a page, phones only">
        <div style={{ width: '100%' }}>
          <PageHeader title="Wallet" />
        </div>
      </Sample>
    </SWRConfig>
  );
}
