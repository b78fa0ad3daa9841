import { useState } from 'react';
import { matchPath, useLocation } from 'react-router';
import { CreateIcon } from '@/icons/CreateIcon';
import { GroupsIcon } from '@/icons/GroupsIcon';
import { MenuIcon } from '@/icons/MenuIcon';
import { NetworkIcon } from '@/icons/NetworkIcon';
import { SocialIcon } from '@/icons/SocialIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { type CreateGroupProps, useCreateGroup } from '@/kit/useCreateGroup';
import { useIsWide } from '@/kit/useIsWide';
import { useNamespacedTranslation } from '@/kit/useNamespacedTranslation';
import { MenuBar } from './MenuBar';
import { NavbarButton } from './NavbarButton';
import { navbarTexts } from './navbarTexts';
import { StoreExperiment } from './StoreExperiment';
import './Navbar.css';

function PhoneNavbar({ navigateToUrl, onCannotCreatePost }: CreateGroupProps) {
  const { t } = useNamespacedTranslation('Navbar', navbarTexts);
  const { pathname } = useLocation();
  const create = useCreateGroup({ navigateToUrl, onCannotCreatePost });
  const [menuOpen, setMenuOpen] = useState(false);
  const [hasStore, setHasStore] = useState(false);
  const isBelow = (path: string) => matchPath({ path, end: false }, pathname) !== null;

  return (
    <>
      <nav className="Navbar">
        <NavbarButton
          label={t('network')}
          active={pathname === '/' || isBelow('/home')}
          onClick={() => navigateToUrl('/v2/')}
        >
          <NetworkIcon />
        </NavbarButton>
        <NavbarButton
          label={t('groups')}
          active={isBelow('/sharings')}
          onClick={() => navigateToUrl('/sharings/pending')}
        >
          <GroupsIcon />
        </NavbarButton>
        <MvIconButton
          shape="rounded"
          variant="contained"
          color="secondary"
          aria-label={t('create')}
          onClick={create}
        >
          <CreateIcon fontSize="small" />
        </MvIconButton>
        <NavbarButton
          label={t('social')}
          active={isBelow('/social')}
          onClick={() => navigateToUrl('/social')}
        >
          <SocialIcon />
        </NavbarButton>
        <NavbarButton label={t('menu')} onClick={() => setMenuOpen(true)}>
          <MenuIcon />
        </NavbarButton>
      </nav>
      <StoreExperiment isMenuOpen={menuOpen} onChange={setHasStore} />
      <MenuBar
        open={menuOpen}
        setOpen={setMenuOpen}
        hasStore={hasStore}
        navigateToUrl={navigateToUrl}
        t={t}
      />
    </>
  );
}

/** The places of the app at the bottom of phones. Wide screens have them at the side and at the top. */
export function Navbar(props: CreateGroupProps) {
  return useIsWide() ? null : <PhoneNavbar {...props} />;
}
