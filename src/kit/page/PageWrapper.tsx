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
  /** Page for guests, whose bars load no user data. */
  isPublic?: boolean;
  headerChildren?: ReactNode;
  /** Active section of the sidebar: "home", "groups", "contacts" or "help". */
  activeTab?: string;
  externalChildren?: ReactNode;
  hasNavBar?: boolean;
  navigateToUrl: (url: string) => void;
  classes?: Partial<Record<Part, string>>;
  SidebarProps?: Partial<SidebarProps>;
  FullTopAppBarProps?: Partial<FullTopAppBarProps>;
  /** Called when the user tries to create a group without permission. By default, a message explains why. */
  onCannotCreatePost?: () => void;
}

/** Page with its own bars. If a bar fails, the rest of the page stays usable. */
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
  const handleCannotCreatePost = onCannotCreatePost ?? (() => setRefused(true));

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
          desktopProps={{
            toggleSidebar,
            showSidebar: isExpanded,
            onCannotCreatePost: handleCannotCreatePost,
          }}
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
          <Navbar navigateToUrl={navigateToUrl} onCannotCreatePost={handleCannotCreatePost} />
        </ErrorBoundary>
      )}
      <CannotCreatePostSnackbar open={isRefused} setOpen={setRefused} />
    </div>
  );
}

/**
 * Frame of a micro-frontend's page. Inside the host's bars, only the parts that belong to the page are
 * rendered.
 */
export function PageWrapper(props: PageWrapperProps) {
  return useContext(MicroFrontendContext)?.hasFrame ? <FramedPage {...props} /> : <OwnFrame {...props} />;
}
