import { HeaderBand } from './HeaderBand';
import { SidebarSkeleton } from './sidebar/SidebarSkeleton';
import { Corner } from './sidebar/SideNavigation';
import { useSidebarExpanded } from './sidebar/useSidebarExpanded';
import { DesktopHeaderSkeleton } from './topBar/DesktopHeaderSkeleton';
import './PageWrapper.css';

/** Placeholder for the sidebar and top bar on wide screens, while a page with its own bars loads. */
export default function FrameSkeleton() {
  const [isExpanded] = useSidebarExpanded();
  return (
    <div className="PageWrapper" aria-hidden="true">
      <HeaderBand className="PageWrapper--header">
        <DesktopHeaderSkeleton />
      </HeaderBand>
      <SidebarSkeleton showSidebar={isExpanded} />
      <Corner showSidebar={isExpanded} />
    </div>
  );
}
