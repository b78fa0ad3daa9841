import { lazy, Suspense, useEffect } from 'react';
import { useLocation } from 'react-router';
import { matchRow } from '@/kit/page/matchRow';
import { useIsWide } from '@/kit/useIsWide';
import { RouteId } from '@/stores/AppEnums';
import { NavigationStore } from '@/stores/NavigationStore';
import { TabBarStore } from '@/stores/TabBarStore';
import './TabBarSlot.css';

const Navbar = lazy(() => import('@/kit/page/navbar/Navbar').then((file) => ({ default: file.Navbar })));

interface Props {
  /** Pages with the bar beside the main ones. */
  extraPages?: readonly string[];
}

/** The bottom navigation bar, on the pages of phones that have it. */
export function TabBarSlot({ extraPages = [] }: Props) {
  const { pathname } = useLocation();
  const isWide = useIsWide();
  const hasBar =
    matchRow({ path: [RouteId.HOME, RouteId.SHARINGS, ...extraPages] }, pathname) !== undefined ||
    matchRow({ path: RouteId.CONTACTS, exact: true }, pathname) !== undefined;
  const isShown = hasBar && !isWide;

  useEffect(() => {
    if (!isWide) TabBarStore.set('visible', hasBar);
  }, [hasBar, isWide]);

  if (!isShown) return null;
  return (
    <Suspense>
      <div className="TabBarSlot">
        <Navbar navigateToUrl={NavigationStore.stack} />
      </div>
    </Suspense>
  );
}
