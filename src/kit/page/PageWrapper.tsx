import { lazy, type ReactNode, Suspense, useState } from 'react';
import { classNames } from '../classNames';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import { useIsWide } from '../useIsWide';
import { CannotCreatePostSnackbar } from './CannotCreatePostSnackbar';
import { Navbar } from './navbar/Navbar';
import { PageHeader } from './PageHeader';
import type { SidebarProps } from './sidebar/Sidebar';
import { SidebarSkeleton } from './sidebar/SidebarSkeleton';
import { FullTopAppBar, type FullTopAppBarProps } from './topBar/FullTopAppBar';
import { useSidebarExpanded } from './useSidebarExpanded';
import './PageWrapper.css';

// Phones don't load what only wide screens show.
const Sidebar = lazy(async () => ({ default: (await import('./sidebar/Sidebar')).Sidebar }));

type Part =
  | 'page'
  | 'header'
  | 'wrapper'
  | 'mobileWrapper'
  | 'mobileInner'
  | 'mobileInnerOpened'
  | 'rounded'
  | 'roundedClosed';

export interface PageWrapperProps {
  children?: ReactNode;
  /** A page for guests: its bars ask for no user data. */
  isPublic?: boolean;
  /** Stands in the header, after the top bar. */
  headerChildren?: ReactNode;
  /** The place of the sidebar that the page belongs to: "home", "groups", "contacts" or "help". */
  activeTab?: string;
  /** Stands after the page, such as a drawer. */
  externalChildren?: ReactNode;
  /** Shows the bottom navigation bar on phones. */
  hasNavBar?: boolean;
  /** Goes to an address of the host. */
  navigateToUrl: (address: string) => void;
  classes?: Partial<Record<Part, string>>;
  SidebarProps?: Partial<SidebarProps>;
  FullTopAppBarProps?: Partial<FullTopAppBarProps>;
  /** Somebody who may not create groups has asked to. Without it the frame says so itself. */
  onCannotCreatePost?: () => void;
}

/** The frame of a micro-frontend's page. Its bars can fail without taking the page away. */
export function PageWrapper({
  children,
  isPublic = false,
  headerChildren,
  activeTab,
  externalChildren,
  hasNavBar = false,
  navigateToUrl,
  classes = {},
  SidebarProps: sidebarProps,
  FullTopAppBarProps: topBarProps,
  onCannotCreatePost,
}: PageWrapperProps) {
  const isWide = useIsWide();
  const [isExpanded, toggleSidebar] = useSidebarExpanded();
  const [isRefused, setRefused] = useState(false);
  const refuse = onCannotCreatePost ?? (() => setRefused(true));

  return (
    <div
      className={classNames('PageWrapper', classes.page)}
      data-collapsed={!isExpanded || undefined}
      data-navbar={hasNavBar || undefined}
    >
      <PageHeader className={classNames('PageWrapper--header', classes.header)}>
        <FullTopAppBar
          isPublic={isPublic}
          navigateToUrl={navigateToUrl}
          desktopProps={{ toggleSidebar, showSidebar: isExpanded, onCannotCreatePost: refuse }}
          {...topBarProps}
        />
        {headerChildren}
      </PageHeader>
      <div className={classNames('PageWrapper--body', classes.wrapper)}>
        {isWide && (
          <ErrorBoundary>
            <Suspense fallback={<SidebarSkeleton showSidebar={isExpanded} />}>
              <Sidebar
                showSidebar={isExpanded}
                activeTab={activeTab}
                navigateToUrl={navigateToUrl}
                isPublic={isPublic}
                {...sidebarProps}
              />
            </Suspense>
          </ErrorBoundary>
        )}
        <div className={classNames('PageWrapper--area', classes.mobileWrapper)}>
          <main
            className={classNames(
              'PageWrapper--content',
              classes.mobileInner,
              !isExpanded && classes.mobileInnerOpened,
            )}
          >
            <div
              className={classNames(
                'PageWrapper--corner',
                classes.rounded,
                !isExpanded && classes.roundedClosed,
              )}
            />
            {children}
          </main>
        </div>
      </div>
      {externalChildren}
      {hasNavBar && (
        <ErrorBoundary>
          <Navbar navigateToUrl={navigateToUrl} onCannotCreatePost={refuse} />
        </ErrorBoundary>
      )}
      <CannotCreatePostSnackbar open={isRefused} setOpen={setRefused} />
    </div>
  );
}
