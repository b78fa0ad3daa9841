/*
 * Shows the user's picture and, if the sidebar is expanded, the full name. The picture leads to
 * the settings only if a feature provides that page.
 */
import { classNames } from '@/kit/classNames';
import { useUserInfo } from '@/kit/data/userHooks';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { isRouteOpen } from '../openRoutes';
import './SidebarUserHeader.css';

interface SidebarUserHeaderProps {
  showSidebar: boolean;
  navigateToUrl: (url: string) => void;
  classes?: { fullName?: string; adminAvatar?: string };
}

const SETTINGS_PATH = '/account/settings';

export function SidebarUserHeader({ showSidebar, navigateToUrl, classes = {} }: SidebarUserHeaderProps) {
  // The user is read without a null check below, unlike in `MobileHeaderAvatar`, which turns
  // suspending off.
  const user = useUserInfo();
  // Decides on both the URL and the click handler of the avatar, so that it never has one without
  // the other.
  const hasPage = isRouteOpen(SETTINGS_PATH);
  const fullName = fullNameOf(user);
  return (
    <div className="SidebarUserHeader">
      <div className={classes.adminAvatar}>
        <UserAvatar
          fullName={fullName}
          profileUrl={hasPage ? SETTINGS_PATH : undefined}
          profilePictureUrl={user.image}
          verified={user.verified ?? false}
          trust={user.trust ?? 0}
          size={showSidebar ? 96 : 48}
          eager
          onClick={hasPage ? () => navigateToUrl(SETTINGS_PATH) : undefined}
        />
      </div>
      <p className={classNames('SidebarUserHeader--name', classes.fullName)}>{showSidebar && fullName}</p>
    </div>
  );
}
