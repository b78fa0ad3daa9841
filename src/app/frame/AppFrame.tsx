import { observer } from 'mobx-react-lite';
import { type ReactNode, Suspense } from 'react';
import { useLocalTranslations } from '@/i18n/useLocalTranslations';
import { focusPage } from '@/kit/focusPage';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { lazyScreen } from '@/kit/lazyScreen';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { HeaderStore } from '@/stores/HeaderStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { TabBarStore } from '@/stores/TabBarStore';
import { InFrame } from '@/ui/page/InFrame';
import { navigationTexts } from '@/ui/page/navigationTexts';
import type { HeaderClassicProps } from './header/HeaderClassic';
import { refuseToCreate } from './refuseToCreate';
import { TabBarSlot } from './TabBarSlot';
import './AppFrame.css';

/** Lazy-loaded, as only wide screens show it. */
export const Header = lazyScreen(() => import('./header/Header'));

const FrameSkeleton = lazyScreen(() => import('@/kit/page/FrameSkeleton'));

interface AppFrameProps extends HeaderClassicProps {
  isFullScreen: boolean;
  /** The page has its own bars on wide screens. */
  hasOwnNavigation: boolean;
  hasNavBar: boolean;
  children: ReactNode;
}

function SkipLink() {
  const { t } = useLocalTranslations('Navigation', navigationTexts);
  return (
    <button type="button" className="AppFrame--skip" onClick={focusPage}>
      {t('skip')}
    </button>
  );
}

/** Header and bottom navigation bar of the signed-in app. Stays mounted across navigations. */
export const AppFrame = observer(function AppFrame({
  isFullScreen,
  hasOwnNavigation,
  hasNavBar,
  isOpen,
  children,
}: AppFrameProps) {
  const isWide = useIsWide();
  const isFramed = !isFullScreen && HeaderStore._visible;
  const hasBars = isFramed && !(isWide && hasOwnNavigation);
  return (
    <InFrame value={hasBars}>
      <div
        className="AppFrame"
        data-bars={hasBars || undefined}
        data-navbar={TabBarStore.visible || undefined}
      >
        {isFramed && isWide && <SkipLink />}
        {hasBars && isWide && (
          <ErrorBoundary>
            <Suspense fallback={<div className="AppFrame--bar" />}>
              <Header isOpen={isOpen} />
            </Suspense>
          </ErrorBoundary>
        )}
        {isFramed && !hasBars && (
          <div className="AppFrame--arriving">
            <ErrorBoundary>
              <Suspense>
                <FrameSkeleton />
              </Suspense>
            </ErrorBoundary>
          </div>
        )}
        {children}
        <TabBarSlot
          navigateToUrl={NavigationStore.stack}
          onCannotCreatePost={refuseToCreate}
          hasBar={hasBars && hasNavBar}
          isOpen={isOpen}
        />
      </div>
    </InFrame>
  );
});
