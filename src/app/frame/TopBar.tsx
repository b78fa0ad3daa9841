import { MenuIcon } from '@/icons/MenuIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { AppMenu } from '@/kit/page/navbar/AppMenu';
import { PageHeader } from '@/kit/page/PageHeader';
import type { DesktopHeaderProps } from '@/kit/page/topBar/DesktopHeader';
import { FullTopAppBar } from '@/kit/page/topBar/FullTopAppBar';
import './TopBar.css';

/** The top bar of wide screens: what stands in it is the same on every page. */
export const TopBar = ({ navigateToUrl, ...desktopProps }: DesktopHeaderProps) => (
  <PageHeader className="TopBar">
    <FullTopAppBar navigateToUrl={navigateToUrl} desktopProps={desktopProps} />
    <AppMenu navigateToUrl={navigateToUrl}>
      {(label, open) => (
        <MvIconButton variant="filled" color="primary" size="small" aria-label={label} onClick={open}>
          <MenuIcon fontSize="small" />
        </MvIconButton>
      )}
    </AppMenu>
  </PageHeader>
);
