import { useLocation } from 'react-router';
import { CreateIcon } from '@/icons/CreateIcon';
import { GroupsIcon } from '@/icons/GroupsIcon';
import { MenuIcon } from '@/icons/MenuIcon';
import { NetworkIcon } from '@/icons/NetworkIcon';
import { SocialIcon } from '@/icons/SocialIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { type CreateGroupProps, useCreateGroup } from '@/kit/hooks/useCreateGroup';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { isRouteOpen, mainSectionOf, networkRoute } from '../openRoutes';
import { AppMenu } from './AppMenu';
import { NavbarButton } from './NavbarButton';
import { navbarTexts } from './navbarTexts';
import './Navbar.css';

interface NavbarProps extends CreateGroupProps {
  /** Whether the user may currently open a route. */
  isOpen?: (url: string) => boolean;
}

function PhoneNavbar({ navigateToUrl, onCannotCreatePost, isOpen = isRouteOpen }: NavbarProps) {
  const { t } = useNamespacedTranslation('Navbar', navbarTexts);
  const section = mainSectionOf(useLocation().pathname);
  const network = networkRoute(isOpen);
  const createGroup = useCreateGroup({ navigateToUrl, onCannotCreatePost });

  return (
    <nav className="Navbar">
      {network && (
        <NavbarButton label={t('network')} active={section === 'home'} onClick={() => navigateToUrl(network)}>
          <NetworkIcon />
        </NavbarButton>
      )}
      {isOpen('/sharings/pending') && (
        <NavbarButton
          label={t('groups')}
          active={section === 'groups'}
          onClick={() => navigateToUrl('/sharings/pending')}
        >
          <GroupsIcon />
        </NavbarButton>
      )}
      {createGroup && isOpen('/create') && (
        <MvIconButton
          shape="rounded"
          variant="contained"
          color="secondary"
          aria-label={t('create')}
          onClick={createGroup}
        >
          <CreateIcon fontSize="small" />
        </MvIconButton>
      )}
      {isOpen('/social') && (
        <NavbarButton
          label={t('social')}
          active={section === 'contacts'}
          onClick={() => navigateToUrl('/social')}
        >
          <SocialIcon />
        </NavbarButton>
      )}
      <AppMenu navigateToUrl={navigateToUrl} isOpen={isOpen}>
        {(label, open) => (
          <NavbarButton label={label} onClick={open}>
            <MenuIcon />
          </NavbarButton>
        )}
      </AppMenu>
    </nav>
  );
}

/** Bottom navigation of phones. Wide screens have a sidebar and a top bar instead. */
export function Navbar(props: NavbarProps) {
  return useIsWide() ? null : <PhoneNavbar {...props} />;
}
