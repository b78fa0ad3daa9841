import { classNames } from '../classNames';
import { useIsWide } from '../hooks/useIsWide';
import { HeaderBand } from './HeaderBand';
import type { PageWrapperProps } from './PageWrapper';
import { FullTopAppBar } from './topBar/FullTopAppBar';
import { SearchField } from './topBar/SearchField';
import './FramedPage.css';

/** A page between the bars that the host draws: on phones its own title, on wide screens no more than its search. */
export function FramedPage({
  children,
  isPublic = false,
  headerChildren,
  externalChildren,
  navigateToUrl,
  classes = {},
  FullTopAppBarProps: topBarProps = {},
}: PageWrapperProps) {
  const isWide = useIsWide();
  const { searchProps } = topBarProps;
  return (
    <div className={classNames('FramedPage', classes.page)}>
      {(!isWide || searchProps || headerChildren) && (
        <HeaderBand className={classNames('FramedPage--header', classes.header)}>
          {isWide ? (
            searchProps && <SearchField {...searchProps} desktop />
          ) : (
            <FullTopAppBar isPublic={isPublic} navigateToUrl={navigateToUrl} {...topBarProps} />
          )}
          {headerChildren}
        </HeaderBand>
      )}
      <main className={classNames('FramedPage--content', classes.mobileInner)}>{children}</main>
      {externalChildren}
    </div>
  );
}
