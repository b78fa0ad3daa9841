import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { type AccountTab, accountTabs } from '@/kit/page/accountTabs';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { UserStore } from '@/stores/UserStore';
import { TopTabPager } from '../tabs/TopTabPager';
import { Text } from '../text/Text';
import { Screen, type ScreenProps } from './Screen';

interface AccountScreenProps extends Omit<ScreenProps, 'frame'> {
  tab: AccountTab;
  children?: ReactNode;
}

/**
 * Page of the user's account. On wide screens it is shown as a tab next to the other account pages, which may
 * belong to other features.
 */
export const AccountScreen = observer(function AccountScreen({ tab, ...screen }: AccountScreenProps) {
  const isWide = useIsWide();
  if (!isWide) return <Screen {...screen} />;

  // Users who can only withdraw their balance don't need this tab.
  const isTabNeeded = (name: AccountTab) => name !== 'trust' || !UserStore.isForcedPayout;
  return (
    <Screen
      {...screen}
      // The same width for all tabs, so that the tab strip doesn't move.
      wide
      noBack
      title={<Text id="NewHeader.account.title" />}
      frame={(content) => (
        <TopTabPager
          target="/account"
          route={tab}
          hasOthers
          routes={accountTabs
            .filter(({ name, page }) => isRouteOpen(page) && isTabNeeded(name))
            .map(({ name }) => ({ key: name, title: LanguageStore.get(`NewHeader.account.${name}`) }))}
          // Each tab is a route of its own, so the content is always that of the current route.
          renderScene={() => content}
        />
      )}
    />
  );
});
