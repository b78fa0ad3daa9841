import { type ComponentProps, lazy, Suspense } from 'react';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';

type NavbarProps = ComponentProps<typeof import('@/kit/page/navbar/Navbar').Navbar>;

const Navbar = lazy(() => import('@/kit/page/navbar/Navbar').then((file) => ({ default: file.Navbar })));

/** The bottom navigation bar, on the pages of phones that have it. */
export function TabBarSlot({ hasBar, ...bar }: NavbarProps & { hasBar: boolean }) {
  const isWide = useIsWide();

  return (
    hasBar &&
    !isWide && (
      <ErrorBoundary>
        <Suspense>
          <Navbar {...bar} />
        </Suspense>
      </ErrorBoundary>
    )
  );
}
