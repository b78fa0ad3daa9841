import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { UserStore } from '@/stores/UserStore';
import { Screen } from '@/ui/page/Screen';
import { TopTabPager } from '@/ui/tabs/TopTabPager';
import { FeedStore } from '../FeedStore';
import { ContactNetworkTab } from './ContactNetworkTab';
import { FullNetworkTab } from './FullNetworkTab';

/** The groups that somebody could join: those of the contacts, and those of everybody. */
const HomePage = observer(function HomePage({ route }: { route: string | undefined }) {
  useEffect(() => {
    if (FeedStore.status.services !== 'SUCCESS') void FeedStore.getAvailableServices();
    void UserStore.getPromoTokenToUse();
    void UserStore.getCrossSelling();
  }, []);

  return (
    <Screen wide noBack>
      <TopTabPager
        target="/home"
        route={route ?? 'contact'}
        routes={[
          { key: 'contact', title: LanguageStore.get('Home.contactNetwork') },
          { key: 'full', title: LanguageStore.get('Home.fullNetwork') },
        ]}
        renderScene={(tab) => (tab === 'full' ? <FullNetworkTab /> : <ContactNetworkTab />)}
      />
    </Screen>
  );
});

export default HomePage;
