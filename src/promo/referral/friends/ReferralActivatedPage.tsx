import { observer } from 'mobx-react-lite';
import { Suspense } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { useVariant } from '@/kit/experiments/Experiment';
import { PagerList } from '@/kit/lists/PagerList';
import { notRecorded } from '@/kit/notRecorded';
import { ContactSearchField } from '@/ui/fields/ContactSearchField';
import { NotFound } from '@/ui/lists/NotFound';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { Screen } from '@/ui/page/Screen';
import { withRouteCallback } from '@/ui/page/withRouteCallback';
import { InvitedFriends } from '../InvitedFriends';
import { ReferralExperiment } from '../ReferralExperiment';
import { FriendRow } from './FriendRow';
import './ReferralActivatedPage.css';

const Friends = observer(function Friends() {
  const hasStates = useVariant() === 'B';
  const { query, shown, search } = InvitedFriends;
  return (
    <div className="ReferralActivatedPage" {...notRecorded}>
      {hasStates && (
        <ContactSearchField
          defaultValue={query}
          placeholder={LanguageStore.get('ReferralActivated.find')}
          onChange={search}
        />
      )}
      <PagerList
        // Each search has its own list and scroll position.
        key={query}
        name={query && 'search'}
        isRefreshed={!query}
        pager={shown}
        renderItem={({ item }) => <FriendRow key={item.id} friend={item} hasState={hasStates} />}
        renderEmpty={() => <NotFound message={`ReferralActivated.${query ? 'notFound' : 'nobody'}`} />}
      />
    </div>
  );
});

const ReferralActivatedPage = () => (
  <Screen>
    <Suspense fallback={<TopProgressBar />}>
      <ReferralExperiment shouldSuspend>
        <Friends />
      </ReferralExperiment>
    </Suspense>
  </Screen>
);

export default withRouteCallback(ReferralActivatedPage, () => InvitedFriends.search(''));
