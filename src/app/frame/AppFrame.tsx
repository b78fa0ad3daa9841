import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { useLocation } from 'react-router';
import { useLocalTranslations } from '@/i18n/useLocalTranslations';
import { CannotCreatePostSnackbar } from '@/kit/page/CannotCreatePostSnackbar';
import { mainPlaceOf } from '@/kit/page/places';
import { SideNavigation } from '@/kit/page/sidebar/SideNavigation';
import { useSidebarExpanded } from '@/kit/page/useSidebarExpanded';
import { useIsWide } from '@/kit/useIsWide';
import { HeaderStore } from '@/stores/HeaderStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { InFrame } from '@/ui/page/InFrame';
import { navigationTexts } from '@/ui/page/navigationTexts';
import { TabBarSlot } from './TabBarSlot';
import { TopBar } from './TopBar';
import './AppFrame.css';

interface AppFrameProps {
  /** The page fills the window: no bar is drawn. */
  isBare: boolean;
  /** Phones have the bottom navigation bar. */
  hasNavBar: boolean;
  /** The screen, or a micro-frontend, which shows itself beside the app. */
  children: ReactNode;
}

/** By keyboard, the bars would have to be passed again on every page. */
function SkipLink() {
  const { t } = useLocalTranslations('Navigation', navigationTexts);
  const skip = () => {
    // One that waits for a micro-frontend is hidden by then.
    const page = [...document.querySelectorAll('main')].find((main) => main.offsetParent);
    page?.setAttribute('tabindex', '-1');
    page?.focus();
  };
  return (
    <button type="button" className="AppFrame--skip" onClick={skip}>
      {t('skip')}
    </button>
  );
}

/** The bars of the signed-in app. They stay while the pages change. */
export const AppFrame = observer(function AppFrame({ isBare, hasNavBar, children }: AppFrameProps) {
  const isWide = useIsWide();
  const { pathname } = useLocation();
  const [isExpanded, toggleSidebar] = useSidebarExpanded();
  const [isRefused, setRefused] = useState(false);

  const hasBars = !isBare && HeaderStore._visible;
  const bar = { navigateToUrl: NavigationStore.stack, onCannotCreatePost: () => setRefused(true) };
  return (
    <InFrame value={hasBars}>
      <div
        className="AppFrame"
        data-bars={hasBars || undefined}
        data-collapsed={!isExpanded || undefined}
        data-navbar={(hasBars && hasNavBar) || undefined}
      >
        {hasBars && isWide && (
          <>
            <SkipLink />
            <TopBar {...bar} toggleSidebar={toggleSidebar} showSidebar={isExpanded} />
            <SideNavigation
              showSidebar={isExpanded}
              activeTab={mainPlaceOf(pathname)}
              navigateToUrl={NavigationStore.stack}
            />
          </>
        )}
        {children}
        <TabBarSlot {...bar} hasBar={hasBars && hasNavBar} />
        <CannotCreatePostSnackbar open={isRefused} setOpen={setRefused} />
      </div>
    </InFrame>
  );
});
