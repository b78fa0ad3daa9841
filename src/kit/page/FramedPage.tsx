import { classNames } from '../classNames';
import { useIsWide } from '../hooks/useIsWide';
import { HeaderBand } from './HeaderBand';
import type { PageWrapperProps } from './PageWrapper';
import { FullTopAppBar } from './topBar/FullTopAppBar';
import './FramedPage.css';

/** Page inside the bars of the host. On phones it brings its own title bar. */
export function FramedPage({
  children,
  headerChildren,
  externalChildren,
  navigateToUrl,
  classes = {},
  FullTopAppBarProps: topBarProps,
}: PageWrapperProps) {
  return (
    <div className={classNames('FramedPage', classes.page)}>
      {!useIsWide() && (
        <HeaderBand className={classes.header}>
          <FullTopAppBar navigateToUrl={navigateToUrl} {...topBarProps} />
          {headerChildren}
        </HeaderBand>
      )}
      <main className={classNames('FramedPage--content', classes.mobileInner)}>{children}</main>
      {externalChildren}
    </div>
  );
}
