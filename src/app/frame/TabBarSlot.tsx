import { type ComponentProps, lazy, Suspense, useLayoutEffect } from 'react';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import { TabBarStore } from '@/stores/TabBarStore';

type NavbarProps = ComponentProps<typeof import('@/kit/page/navbar/Navbar').Navbar>;

const Navbar = lazy(() => import('@/kit/page/navbar/Navbar').then((file) => ({ default: file.Navbar })));

export function TabBarSlot({ hasBar, ...bar }: NavbarProps & { hasBar: boolean }) {
  const isWide = useIsWide();
  const isShown = hasBar && !isWide;

  // Runs before the first paint, as the page reserves space for the bar.
  useLayoutEffect(() => {
    if (isShown) TabBarStore.show();
    else TabBarStore.hide();
  }, [isShown]);

  return (
    isShown && (
      <ErrorBoundary>
        <Suspense>
          <Navbar {...bar} />
        </Suspense>
      </ErrorBoundary>
    )
  );
}
