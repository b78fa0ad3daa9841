/*
 * Renders the top bar of phones in up to two rows. The first holds the avatar, back button,
 * titles, a custom action and notifications, and the second holds search and referral. Almost
 * everything is optional and off by default, so a page turns on what it needs.
 */
import type { ReactNode } from 'react';
import { classNames } from '@/kit/classNames';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { BackButton } from './BackButton';
import { defaultSearchProps } from './defaultSearchProps';
import { MobileHeaderAvatar } from './MobileHeaderAvatar';
import { NotificationsButton } from './NotificationsButton';
import { ReferralButton } from './ReferralButton';
import { SearchField, type SearchFieldProps } from './SearchField';
import { topBarTexts } from './topBarTexts';
import './MobileHeader.css';

/**
 * `MobileHeaderSkeleton` takes these props too, so a new one that changes the layout may need a
 * placeholder there.
 */
export interface MobileHeaderProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  /**
   * Sets `data-line` on the heading for the stylesheet. It has no effect without a title.
   */
  titleLine?: boolean;
  /**
   * The back button appears only if this is given.
   */
  onBack?: () => void;
  action?: ReactNode;
  /**
   * Has no effect unless `showSearch` is set, whereas in `DesktopHeader` passing the props is
   * enough to show the field.
   */
  searchProps?: SearchFieldProps;
  showSearch?: boolean;
  showUserInfo?: boolean;
  showNotification?: boolean;
  showReferral?: boolean;
  /**
   * Hides only the notifications. The avatar and the referral button depend on their own flags
   * alone.
   */
  isPublic?: boolean;
  navigateToUrl: (url: string) => void;
  classes?: Partial<Record<'root' | 'appbar' | 'title' | 'titleWrapper' | 'searchWrapper', string>>;
}

export function MobileHeader({
  title,
  subtitle,
  titleLine = false,
  onBack,
  action,
  searchProps,
  showSearch = false,
  showUserInfo = false,
  showNotification = false,
  showReferral = false,
  isPublic = false,
  navigateToUrl,
  classes = {},
}: MobileHeaderProps) {
  // Uses the namespace of the wide header, as both bars take their labels from `topBarTexts`.
  const { t } = useNamespacedTranslation('DesktopHeader', topBarTexts);
  return (
    <div className={classNames('MobileHeader', classes.root)}>
      <div className={classNames('MobileHeader--bar', classes.appbar)}>
        {showUserInfo && <MobileHeaderAvatar navigateToUrl={navigateToUrl} />}
        {onBack && <BackButton onBack={onBack} className="MobileHeader--back" />}
        <div className={classNames('MobileHeader--titles', classes.titleWrapper)}>
          {title && (
            <h1
              className={classNames('MobileHeader--title', classes.title)}
              data-line={titleLine || undefined}
            >
              <span className="MobileHeader--text">{title}</span>
            </h1>
          )}
          {subtitle && <p className="MobileHeader--subtitle">{subtitle}</p>}
        </div>
        {action}
        {showNotification && !isPublic && (
          <NotificationsButton
            variant="outlined"
            aria-label={t('notifications')}
            navigateToUrl={navigateToUrl}
            classes={{ root: 'MobileHeader--bell', badge: 'MobileHeader--unread' }}
          />
        )}
      </div>
      {(showSearch || showReferral) && (
        <div className={classNames('MobileHeader--search', classes.searchWrapper)}>
          {showSearch && <SearchField {...defaultSearchProps} {...searchProps} />}
          {showReferral && (
            <ReferralButton variant="outlined" aria-label={t('referral')} navigateToUrl={navigateToUrl} />
          )}
        </div>
      )}
    </div>
  );
}
