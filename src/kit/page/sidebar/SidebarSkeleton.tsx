/*
 * Placeholder for the sidebar while its code loads. It uses the class names and stylesheets of the
 * real components, so that both share one layout.
 */
import { Skeleton } from '../Skeleton';
import './NavLinkList.css';
import './Sidebar.css';
import './SidebarUserHeader.css';

const ROWS = [1, 2, 3, 4, 5];

/**
 * Collapsed unless told otherwise: the photo then shrinks from 100 to 50 and the name has no
 * placeholder.
 */
export function SidebarSkeleton({ showSidebar = false }: { showSidebar?: boolean }) {
  const photoSize = showSidebar ? 100 : 50;
  const collapsed = !showSidebar || undefined;
  return (
    <div className="Sidebar" data-collapsed={collapsed}>
      <div className="SidebarUserHeader">
        <Skeleton width={photoSize} height={photoSize} isRound />
        {showSidebar && <Skeleton width={150} height={40} />}
      </div>
      <div className="NavLinkList" data-collapsed={collapsed}>
        {ROWS.map((row) => (
          <div key={row} className="NavLinkList--item">
            <Skeleton height={50} />
          </div>
        ))}
      </div>
    </div>
  );
}
