import { observer } from 'mobx-react-lite';
import { use, useEffect, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Slot } from '@/kit/page/Slot';
import { SlotContents, slotHeightOf } from '@/kit/page/slots';
import type { SearchFieldProps } from '@/kit/page/topBar/SearchField';
import { firstScreen } from '@/lib/firstScreen';
import { loadWithRetry } from '@/services/onServiceBack';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { Screen } from '@/ui/page/Screen';
import { TopTabPager } from '@/ui/tabs/TopTabPager';
import { FeedStore } from '../FeedStore';
import { SearchStore } from '../SearchStore';
import { ContactNetworkTab } from './ContactNetworkTab';
import { FullNetworkTab } from './FullNetworkTab';

const openSearch = () => void NavigationStore.stack('/search');

/** A click or the first typed letter in the search field opens the search page. */
const searchProps: SearchFieldProps = {
  onClick: openSearch,
  onChange({ target }) {
    SearchStore.type(target.value);
    openSearch();
  },
};

/**
 * Reloads the discounts, as they may have changed since the last visit. At the start of the app, requests
 * only those that haven't been loaded yet.
 */
async function refreshDiscounts(): Promise<void> {
  const isStart = !firstScreen.isLoaded;
  await firstScreen.whenReady();
  if (!isStart || UserStore.hasPromoToken === undefined) void UserStore.getPromoTokenToUse();
  if (!isStart || !UserStore.user.crossSelling) void UserStore.getCrossSelling();
}

const HomePage = observer(function HomePage({ route }: { route: string | undefined }) {
  useEffect(() => loadWithRetry(FeedStore.loadServices), []);
  useEffect(() => {
    void refreshDiscounts();
  }, []);

  // If the height of the offers is unknown, they are shown further down in the list, to avoid a layout shift.
  const contents = use(SlotContents);
  const [heights] = useState(() => ({
    home: slotHeightOf('home', contents),
    contacts: slotHeightOf('contacts', contents),
  }));
  const slot = route === 'full' ? 'home' : 'contacts';
  const offersSlot = <Slot key={slot} name={slot} />;
  const offers = !heights[slot] && offersSlot;
  return (
    <Screen wide noBack showNotification showSearch searchProps={searchProps}>
      {heights[slot] && offersSlot}
      <TopTabPager
        target="/home"
        route={route ?? 'contact'}
        routes={[
          { key: 'contact', title: LanguageStore.get('Home.contactNetwork') },
          { key: 'full', title: LanguageStore.get('Home.fullNetwork') },
        ]}
        renderScene={(tab) =>
          tab === 'full' ? <FullNetworkTab offers={offers} /> : <ContactNetworkTab offers={offers} />
        }
      />
    </Screen>
  );
});

export default HomePage;
