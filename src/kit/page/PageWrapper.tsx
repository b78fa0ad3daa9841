import { type ReactNode, useContext, useState } from 'react';
import { classNames } from '../classNames';
import { useIsWide } from '../hooks/useIsWide';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import { MicroFrontendContext } from '../microFrontend/MicroFrontendContext';
import { CannotCreatePostSnackbar } from './CannotCreatePostSnackbar';
import { FramedPage } from './FramedPage';
import { HeaderBand } from './HeaderBand';
import { Navbar } from './navbar/Navbar';
import type { SidebarProps } from './sidebar/Sidebar';
import { SideNavigation } from './sidebar/SideNavigation';
import { useSidebarExpanded } from './sidebar/useSidebarExpanded';
import { FullTopAppBar, type FullTopAppBarProps } from './topBar/FullTopAppBar';
import './PageWrapper.css';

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

/** A page with bars of its own. They can fail without taking it away. */
function OwnFrame({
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
      <HeaderBand className={classNames('PageWrapper--header', classes.header)}>
        <FullTopAppBar
          isPublic={isPublic}
          navigateToUrl={navigateToUrl}
          desktopProps={{ toggleSidebar, showSidebar: isExpanded, onCannotCreatePost: refuse }}
          {...topBarProps}
        />
        {headerChildren}
      </HeaderBand>
      <div className={classNames('PageWrapper--body', classes.wrapper)}>
        {isWide && (
          <SideNavigation
            showSidebar={isExpanded}
            activeTab={activeTab}
            navigateToUrl={navigateToUrl}
            isPublic={isPublic}
            cornerClass={classNames(classes.rounded, !isExpanded && classes.roundedClosed)}
            {...sidebarProps}
          />
        )}
        <div className={classNames('PageWrapper--area', classes.mobileWrapper)}>
          <main
            className={classNames(
              'PageWrapper--content',
              classes.mobileInner,
              !isExpanded && classes.mobileInnerOpened,
            )}
          >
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

/** The frame of a micro-frontend's page. Where the host draws the bars, only what is the page's own is left of it. */
export function PageWrapper(props: PageWrapperProps) {
  return useContext(MicroFrontendContext)?.hasFrame ? <FramedPage {...props} /> : <OwnFrame {...props} />;
}
