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

const search = () => void NavigationStore.stack('/search');

/** The field of the home leads to the page that has the results: by a press, or with the first letter. */
const toSearch: SearchFieldProps = {
  onClick: search,
  onChange({ target }) {
    SearchStore.type(target.value);
    search();
  },
};

/** Discounts may have changed since the last visit. At the start they are on their way: only what hasn't come is asked for. */
async function refreshDiscounts(): Promise<void> {
  const isStart = !firstScreen.isLoaded;
  await firstScreen.whenReady();
  if (!isStart || UserStore.hasPromoToken === undefined) void UserStore.getPromoTokenToUse();
  if (!isStart || !UserStore.user.crossSelling) void UserStore.getCrossSelling();
}

/** The groups that somebody could join: those of the contacts, and those of everybody. */
const HomePage = observer(function HomePage({ route }: { route: string | undefined }) {
  useEffect(() => loadWithRetry(FeedStore.loadServices), []);
  useEffect(() => {
    void refreshDiscounts();
    // Most people go on to a group: its code is there by then.
    firstScreen
      .whenReady()
      .then(() => import('../page/PostPage'))
      .catch(console.warn);
  }, []);

  // The first time nobody knows how high it is. Among the groups it moves nothing in sight.
  const fillings = use(SlotContents);
  const [rooms] = useState(() => ({
    home: slotHeightOf('home', fillings),
    contacts: slotHeightOf('contacts', fillings),
  }));
  const place = route === 'full' ? 'home' : 'contacts';
  const offer = <Slot key={place} name={place} />;
  const offers = !rooms[place] && offer;
  return (
    <Screen wide noBack showNotification showSearch searchProps={toSearch}>
      {rooms[place] && offer}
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
