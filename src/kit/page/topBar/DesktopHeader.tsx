/*
 * Renders the top bar of wide screens: sidebar toggle, home link, search and a group of actions.
 * The state of the sidebar belongs to the caller, and the bar only reports clicks and exposes the
 * state to screen readers. `isPublic` selects between the actions for guests, who can log in or
 * sign up, and those for users.
 */
import { LogoIcon } from '@/icons/LogoIcon';
import { MenuLinesIcon } from '@/icons/MenuLinesIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { HostLink } from '@/kit/buttons/HostLink';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { classNames } from '@/kit/classNames';
import { type CreateGroupProps, useCreateGroup } from '@/kit/hooks/useCreateGroup';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { defaultSearchProps } from './defaultSearchProps';
import { NotificationsButton } from './NotificationsButton';
import { ReferralButton } from './ReferralButton';
import { SearchField, type SearchFieldProps } from './SearchField';
import { topBarTexts } from './topBarTexts';
import './DesktopHeader.css';

export interface DesktopHeaderProps extends CreateGroupProps {
  /**
   * Only reports the click. The button changes its `aria-expanded` once the caller passes a new
   * `showSidebar`.
   */
  toggleSidebar?: () => void;
  /** Whether the sidebar is expanded. */
  showSidebar?: boolean;
  /**
   * Without these, there is no search field, but its container stays between the logo and the
   * actions. Given values override the defaults, except for `desktop`, which is set last.
   */
  searchProps?: SearchFieldProps;
  isPublic?: boolean;
  classes?: { root?: string };
}

/**
 * Accepts the same props as `UserActions`, although it needs only the navigation, so that the
 * header can render either one in the same way.
 */
function GuestActions({ navigateToUrl }: CreateGroupProps) {
  const { t } = useNamespacedTranslation('DesktopHeader', topBarTexts);
  return (
    <>
      <FlatButton variant="contained" size="small" onClick={() => navigateToUrl('/login')}>
        {t('login')}
      </FlatButton>
      <FlatButton
        variant="contained"
        color="secondary"
        size="small"
        onClick={() => navigateToUrl('/sign-up')}
      >
        {t('signup')}
      </FlatButton>
    </>
  );
}

/**
 * A component of its own, so that `useCreateGroup` runs only for users and not on public pages. If
 * the hook returns nothing to call, the create button is left out.
 */
function UserActions(props: CreateGroupProps) {
  const { t } = useNamespacedTranslation('DesktopHeader', topBarTexts);
  const createGroup = useCreateGroup(props);
  const { navigateToUrl } = props;
  return (
    <>
      {createGroup && (
        <FlatButton variant="contained" color="secondary" size="small" onClick={createGroup}>
          {t('create')}
        </FlatButton>
      )}
      <ReferralButton variant="filled" size="small" aria-label={t('gift')} navigateToUrl={navigateToUrl} />
      <NotificationsButton
        variant="filled"
        size="small"
        aria-label={t('notifications')}
        navigateToUrl={navigateToUrl}
      />
    </>
  );
}

export function DesktopHeader({
  toggleSidebar,
  showSidebar,
  searchProps,
  isPublic = false,
  navigateToUrl,
  onCannotCreatePost,
  classes = {},
}: DesktopHeaderProps) {
  const { t } = useNamespacedTranslation('DesktopHeader', topBarTexts);
  // Picks a component instead of calling a function, as the two use different hooks. When
  // `isPublic` changes, React mounts the other one afresh.
  const Actions = isPublic ? GuestActions : UserActions;
  return (
    <div className={classNames('DesktopHeader', classes.root)}>
      <MvIconButton
        variant="filled"
        color="primary"
        size="small"
        aria-label={t('sidebar')}
        aria-expanded={showSidebar}
        onClick={toggleSidebar}
      >
        <MenuLinesIcon fontSize="small" />
      </MvIconButton>
      <HostLink to="/" navigateToUrl={navigateToUrl} className="DesktopHeader--home" aria-label={t('home')}>
        <LogoIcon className="DesktopHeader--logo" />
      </HostLink>
      <div className="DesktopHeader--search">
        {searchProps && <SearchField {...defaultSearchProps} {...searchProps} desktop />}
      </div>
      <div className="DesktopHeader--actions">
        <Actions navigateToUrl={navigateToUrl} onCannotCreatePost={onCannotCreatePost} />
      </div>
    </div>
  );
}
