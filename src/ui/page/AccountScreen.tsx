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
 * A part of one's own account: a page by itself on phones; on wide screens one of the tabs, each of which is the screen of
 * some feature.
 */
export const AccountScreen = observer(function AccountScreen({ tab, ...screen }: AccountScreenProps) {
  const isWide = useIsWide();
  if (!isWide) return <Screen {...screen} />;

  // Who can only withdraw has no use for the trust of others.
  const hasUse = (name: AccountTab) => name !== 'trust' || !UserStore.isForcedPayout;
  return (
    <Screen
      {...screen}
      // All alike, or the tabs would jump.
      wide
      noBack
      title={<Text id="NewHeader.account.title" />}
      frame={(content) => (
        <TopTabPager
          target="/account"
          route={tab}
          hasOthers
          routes={accountTabs
            .filter(({ name, page }) => isRouteOpen(page) && hasUse(name))
            .map(({ name }) => ({ key: name, title: LanguageStore.get(`NewHeader.account.${name}`) }))}
          // The next part takes the place of this one once it is there.
          renderScene={() => content}
        />
      )}
    />
  );
});
