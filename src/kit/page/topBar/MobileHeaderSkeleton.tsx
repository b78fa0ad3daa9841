/*
 * Placeholder for the phone bar that follows the same flags as `MobileHeader`, so that the content
 * takes up similar space before and after loading. The back button is the real one, which lets the
 * user leave while the rest is still loading.
 */
import { classNames } from '@/kit/classNames';
import { Skeleton } from '../Skeleton';
import { BackButton } from './BackButton';
import type { MobileHeaderProps } from './MobileHeader';
import './MobileHeader.css';

/**
 * `navigateToUrl` isn't needed, as the only control in here is the back button, which has its own
 * callback.
 */
export function MobileHeaderSkeleton({
  title,
  subtitle,
  onBack,
  showSearch,
  showUserInfo,
  showNotification,
  showReferral,
  isPublic,
  classes = {},
}: Omit<MobileHeaderProps, 'navigateToUrl'>) {
  return (
    <div className={classNames('MobileHeader', classes.root)}>
      <div className={classNames('MobileHeader--bar', classes.appbar)}>
        {showUserInfo && <Skeleton width={50} height={50} isRound />}
        {onBack && <BackButton onBack={onBack} className="MobileHeader--back" />}
        <div className={classNames('MobileHeader--titles', classes.titleWrapper)}>
          {title && <Skeleton height={32} />}
          {subtitle && <Skeleton height={24} />}
        </div>
        {showNotification && !isPublic && <Skeleton width={40} height={40} isRound />}
      </div>
      {(showSearch || showReferral) && (
        <div className={classNames('MobileHeader--search', classes.searchWrapper)}>
          <Skeleton height={50} />
          {showReferral && <Skeleton width={40} height={40} isRound />}
        </div>
      )}
    </div>
  );
}
