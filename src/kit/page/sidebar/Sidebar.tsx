/*
 * Builds the sidebar from the user's header and the links to the main sections. The sections are
 * first filtered by the routes that features provide, then translated and compared with the active
 * tab, and finally handed to `NavLinkList`.
 */
import { GroupsIcon } from '@/icons/GroupsIcon';
import { HelpIcon } from '@/icons/HelpIcon';
import { NetworkIcon } from '@/icons/NetworkIcon';
import { SocialIcon } from '@/icons/SocialIcon';
import { classNames } from '@/kit/classNames';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { isRouteOpen, networkRoute } from '../openRoutes';
import { NavLinkList } from './NavLinkList';
import { SidebarUserHeader } from './SidebarUserHeader';
import { sidebarTexts } from './sidebarTexts';
import './Sidebar.css';

/**
 * `name` is the key in `sidebarTexts`, while `tab` is what `activeTab` is compared with. They can
 * differ: "social" is selected by the tab "contacts".
 */
const sections = [
  { name: 'network', tab: 'home', icon: NetworkIcon, link: '/' },
  { name: 'groups', tab: 'groups', icon: GroupsIcon, link: '/sharings/created' },
  { name: 'social', tab: 'contacts', icon: SocialIcon, link: '/social' },
  { name: 'help', tab: 'help', icon: HelpIcon, link: '/faqs' },
];

export interface SidebarProps {
  /** Shows labels next to the icons. */
  showSidebar: boolean;
  /** Active section: "home", "groups", "contacts" or "help". */
  activeTab?: string;
  /**
   * Leaves out the header, which needs a user.
   */
  isPublic?: boolean;
  navigateToUrl: (url: string) => void;
  /**
   * Passed whole to the header and the link list, which each pick their own keys.
   */
  classes?: Partial<Record<'sidebar' | 'fullName' | 'adminAvatar' | 'links' | 'itemWrapper', string>>;
}

/**
 * The home entry asks `networkRoute`, because `isRouteOpen('/')` is true for any set of routes and
 * would never hide it.
 */
export function Sidebar({ showSidebar, activeTab, isPublic, navigateToUrl, classes = {} }: SidebarProps) {
  const { t } = useNamespacedTranslation('Sidebar', sidebarTexts);
  return (
    <div className={classNames('Sidebar', classes.sidebar)} data-collapsed={!showSidebar || undefined}>
      {!isPublic && (
        // If the header fails to load the user, the links still work.
        <ErrorBoundary>
          <SidebarUserHeader showSidebar={showSidebar} navigateToUrl={navigateToUrl} classes={classes} />
        </ErrorBoundary>
      )}
      <NavLinkList
        links={sections
          .filter(({ tab, link }) => (tab === 'home' ? networkRoute() : isRouteOpen(link)))
          .map(({ name, tab, ...row }) => ({
            ...row,
            name: t(name),
            selected: tab === activeTab,
          }))}
        collapsed={!showSidebar}
        navigateToUrl={navigateToUrl}
        classes={classes}
      />
    </div>
  );
}
