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
  /** Stands in place of the title and the way back on phones, such as the bar of a group with its admin. */
  header?: ReactNode;
  /** As wide as the window allows, for cards side by side. Otherwise a width that reads well. */
  wide?: boolean;
  /** Exactly as high as the bars leave room, up to its edges: what stands in it scrolls by itself, such as a chat. */
  fill?: boolean;
  /** What stands around the content also while that is on its way, such as tabs. */
  frame?: (content: ReactNode) => ReactNode;
  /** What it shows is on its way. */
  isWaiting?: boolean;
  /** Why there is nothing to show. */
  failure?: unknown;
  /** Loads again what failed. */
  onRetry?: () => unknown;
  isRetrying?: boolean;
}

/**
 * A page of the app: it says what it puts into the frame around it, and looks after room and width at every size.
 *
 *     if (!wallet) return <Screen isWaiting failure={error} onRetry={reload} />;
 *     return <Screen title={<Translate name="Wallet.title" />}>...</Screen>;
 *
 * Without a title it takes the one of its address. The buttons of a step go into a `BottomBar` at its end, tabs into a
 * `TopTabPager` at its beginning.
 */
export const Screen = observer(function Screen({
  header,
  wide,
  fill = false,
  frame = (content) => content,
  isWaiting = false,
  failure,
  onRetry,
  isRetrying,
  children,
  ...bar
}: ScreenProps & { children?: ReactNode }) {
  const isWide = useIsWide();
  const goBack = useGoBack();
  const routeTitle = useRouteTitle();

  let content = children;
  if (failure) content = <ConnectionError failure={failure} onPress={onRetry} isRetrying={isRetrying} />;
  else if (isWaiting) content = <TopProgressBar />;

  return (
    <div className={classNames('Screen', fill && 'Screen--filled')}>
      {!isWide && (header ?? <ResponsiveHeader {...bar} />)}
      <main className="Screen--content">
        <PageColumn
          title={bar.title ?? routeTitle}
          subtitle={bar.subtitle}
          onBack={bar.noBack ? undefined : (bar.onBack ?? goBack)}
          wide={wide}
          fill={fill}
        >
          {frame(content)}
        </PageColumn>
      </main>
    </div>
  );
});
