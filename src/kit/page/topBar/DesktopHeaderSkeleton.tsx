/*
 * Placeholder for the wide top bar. The search area stays empty, because this component isn't told
 * whether the page has a search field.
 */
import { Skeleton } from '../Skeleton';
import './DesktopHeader.css';

export function DesktopHeaderSkeleton() {
  return (
    <div className="DesktopHeader">
      <Skeleton width={34} height={34} isRound />
      <Skeleton width={180} height={28} />
      <div className="DesktopHeader--search" />
      <div className="DesktopHeader--actions">
        <Skeleton width={130} height={40} />
        <Skeleton width={34} height={34} isRound />
        <Skeleton width={34} height={34} isRound />
      </div>
    </div>
  );
}
