import { lazy, Suspense } from 'react';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import type { SidebarProps } from './Sidebar';
import { SidebarSkeleton } from './SidebarSkeleton';
import './SideNavigation.css';

// Phones don't load what only wide screens show.
const Sidebar = lazy(async () => ({ default: (await import('./Sidebar')).Sidebar }));

interface SideNavigationProps extends SidebarProps {
  cornerClass?: string;
}

/** The sidebar, and the curve between it and the top bar. */
export function SideNavigation({ cornerClass = '', ...sidebar }: SideNavigationProps) {
  const { showSidebar } = sidebar;
  return (
    <>
      <ErrorBoundary>
        <Suspense fallback={<SidebarSkeleton showSidebar={showSidebar} />}>
          <Sidebar {...sidebar} />
        </Suspense>
      </ErrorBoundary>
      <div
        className={`SideNavigation--corner ${cornerClass}`.trim()}
        data-collapsed={!showSidebar || undefined}
      />
    </>
  );
}
