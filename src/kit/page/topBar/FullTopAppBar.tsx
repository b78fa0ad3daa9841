/*
 * Chooses between the phone and the wide header and gives each its own error boundary and
 * skeleton. Props that both headers understand are passed once, and the rest come in a separate
 * object for each layout.
 */
import { lazy, Suspense } from 'react';
import { classNames } from '@/kit/classNames';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import type { DesktopHeaderProps } from './DesktopHeader';
import { DesktopHeaderSkeleton } from './DesktopHeaderSkeleton';
import { MobileHeader, type MobileHeaderProps } from './MobileHeader';
import { MobileHeaderSkeleton } from './MobileHeaderSkeleton';
import './FullTopAppBar.css';

// Lazy-loaded, as phones don't need it.
const DesktopHeader = lazy(async () => ({ default: (await import('./DesktopHeader')).DesktopHeader }));

type SharedProps = Pick<MobileHeaderProps, 'isPublic' | 'navigateToUrl' | 'searchProps'>;

export interface FullTopAppBarProps extends SharedProps {
  classes?: { root?: string };
  /**
   * Excludes the shared props, since these are spread first and a second value in here would
   * override them.
   */
  desktopProps?: Omit<DesktopHeaderProps, keyof SharedProps>;
  mobileProps?: Omit<MobileHeaderProps, keyof SharedProps>;
}

/** Top bar for phones or wide screens, depending on the window. */
export function FullTopAppBar({ classes = {}, desktopProps, mobileProps, ...shared }: FullTopAppBarProps) {
  // The different keys make React replace the boundary when the layout changes. With the same type
  // at the same position, it would keep the instance, and an error caught in one layout would also
  // hide the other.
  return (
    <div className={classNames('FullTopAppBar', classes.root)}>
      {useIsWide() ? (
        <ErrorBoundary key="desktop">
          <Suspense fallback={<DesktopHeaderSkeleton />}>
            <DesktopHeader {...shared} {...desktopProps} />
          </Suspense>
        </ErrorBoundary>
      ) : (
        <ErrorBoundary key="mobile">
          <Suspense fallback={<MobileHeaderSkeleton {...shared} {...mobileProps} />}>
            <MobileHeader {...shared} {...mobileProps} />
          </Suspense>
        </ErrorBoundary>
      )}
    </div>
  );
}
