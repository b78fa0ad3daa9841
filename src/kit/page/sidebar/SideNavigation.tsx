/*
 * Shows the sidebar with a skeleton in its place until the code has loaded, followed by a corner
 * element that collapses along with it. The corner is outside the error boundary, so it stays if
 * the sidebar fails.
 */
import { lazy, Suspense } from 'react';
import { classNames } from '@/kit/classNames';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import type { SidebarProps } from './Sidebar';
import { SidebarSkeleton } from './SidebarSkeleton';
import './SideNavigation.css';

// Lazy-loaded, as phones don't need it.
const Sidebar = lazy(async () => ({ default: (await import('./Sidebar')).Sidebar }));

interface CornerProps {
  showSidebar: boolean;
  className?: string;
}

export const Corner = ({ showSidebar, className }: CornerProps) => (
  <div
    className={classNames('SideNavigation--corner', className)}
    data-collapsed={!showSidebar || undefined}
  />
);

/**
 * Needs only the type from `Sidebar`. A normal import of the component would load it with this
 * module and defeat `lazy`.
 */
interface SideNavigationProps extends SidebarProps {
  cornerClass?: string;
}

export function SideNavigation({ cornerClass, ...sidebar }: SideNavigationProps) {
  const { showSidebar } = sidebar;
  return (
    <>
      <ErrorBoundary>
        <Suspense fallback={<SidebarSkeleton showSidebar={showSidebar} />}>
          <Sidebar {...sidebar} />
        </Suspense>
      </ErrorBoundary>
      <Corner showSidebar={showSidebar} className={cornerClass} />
    </>
  );
}
