import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { classNames } from '@/kit/classNames';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { PageColumn } from '@/kit/page/PageColumn';
import { useGoBack } from '@/kit/page/useGoBack';
import { TopProgressBar } from '../messages/TopProgressBar';
import type { PageHeaderProps } from './PageHeader';
import { ResponsiveHeader } from './ResponsiveHeader';
import { useRouteTitle } from './useRouteTitle';
import './Screen.css';

export interface ScreenProps extends PageHeaderProps {
  /** Replaces title and back button on phones, for example with a group's own bar. */
  header?: ReactNode;
  /** Uses the full window width, for cards in columns. The default width suits text. */
  wide?: boolean;
  /**
   * Fills exactly the height between the bars, without padding. For content that scrolls itself, such as a
   * chat.
   */
  fill?: boolean;
  /** Wraps the content, for example in tabs. Also rendered while the content is loading. */
  frame?: (content: ReactNode) => ReactNode;
  /** Shows a loading bar instead of the content. */
  isLoading?: boolean;
  /** Error to show instead of the content. */
  failure?: unknown;
  onRetry?: () => unknown;
  isRetrying?: boolean;
}

/**
 * Layout of a page in the app, with header, margins and width for all screen sizes.
 *
 *     if (!wallet) return <Screen isLoading failure={error} onRetry={reload} />;
 *     return <Screen title={<Translate name="Wallet.title" />}>...</Screen>;
 *
 * The title defaults to that of the route. Put the buttons of a step in a `BottomBar` at the end of the
 * content, and tabs in a `TopTabPager` at its start.
 */
export const Screen = observer(function Screen({
  header,
  wide,
  fill = false,
  frame = (content) => content,
  isLoading = false,
  failure,
  onRetry,
  isRetrying,
  children,
  ...headerProps
}: ScreenProps & { children?: ReactNode }) {
  const isWide = useIsWide();
  const goBack = useGoBack();
  const routeTitle = useRouteTitle();

  let content = children;
  if (failure) content = <ConnectionError failure={failure} onPress={onRetry} isRetrying={isRetrying} />;
  else if (isLoading) content = <TopProgressBar />;

  return (
    <div className={classNames('Screen', fill && 'Screen--filled')}>
      {!isWide && (header ?? <ResponsiveHeader {...headerProps} />)}
      <main className="Screen--content">
        <PageColumn
          title={headerProps.title ?? routeTitle}
          subtitle={headerProps.subtitle}
          onBack={headerProps.noBack ? undefined : (headerProps.onBack ?? goBack)}
          wide={wide}
          fill={fill}
        >
          {frame(content)}
        </PageColumn>
      </main>
    </div>
  );
});
