import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { Spinner } from '@/kit/buttons/Spinner';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { TabStrip } from '@/kit/tabs/TabStrip';
import { type Currency, Money } from '@/lib/Money';
import { urlPath } from '@/lib/urls';
import type { LeaderboardTimeFrame } from '@/services/referral';
import { NavigationStore } from '@/stores/NavigationStore';
import { LeaderboardPodium } from './LeaderboardPodium';
import { useLeaders } from './leaderboard';
import './ReferralLeaderboard.css';

const timeFrames: readonly LeaderboardTimeFrame[] = ['YEARLY', 'MONTHLY', 'WEEKLY'];

interface LeaderboardListProps {
  timeFrame: LeaderboardTimeFrame;
  currency: Currency;
}

const LeaderboardList = observer(function LeaderboardList({ timeFrame, currency }: LeaderboardListProps) {
  const { data: leaders, error, isValidating, mutate } = useLeaders(timeFrame);
  if (!leaders) {
    return error ? (
      <ConnectionError failure={error} onPress={() => mutate()} isRetrying={isValidating} />
    ) : (
      <div className="ReferralLeaderboard--wait">
        <Spinner size={40} />
      </div>
    );
  }
  return (
    <>
      <LeaderboardPodium users={leaders} currency={currency} />
      {leaders.length === 0 && <Translate name="ReferralLeaderboard.empty" component="p" />}
      <ol>
        {leaders.map((leader, index) => {
          const profilePath = urlPath`/profile/${leader.userId}`;
          const fullName = fullNameOf(leader);
          return (
            <li key={leader.userId}>
              <UserAvatar
                size={50}
                fullName={fullName}
                profilePictureUrl={leader.urlImage}
                trust={leader.trust}
                profileUrl={profilePath}
                onClick={() => NavigationStore.stack(profilePath)}
              />
              <span>
                {index + 1}. {fullName}
              </span>
              <b>{Money.toString({ value: leader.score, currency })}</b>
            </li>
          );
        })}
      </ol>
    </>
  );
});

/** Users who have earned the most by inviting friends. */
export const ReferralLeaderboard = observer(function ReferralLeaderboard({
  currency,
}: {
  currency: Currency;
}) {
  const [timeFrame, setTimeFrame] = useState<LeaderboardTimeFrame>('YEARLY');
  const id = useId();
  return (
    <section className="ReferralLeaderboard">
      <Translate name="ReferralLeaderboard.title" component="h2" />
      <TabStrip
        id={id}
        tabs={timeFrames.map((key) => ({ key, title: LanguageStore.get(`ReferralLeaderboard.${key}`) }))}
        open={timeFrame}
        onPress={(key) => setTimeFrame(key as LeaderboardTimeFrame)}
      />
      <div role="tabpanel" aria-labelledby={id + timeFrame} className="ReferralLeaderboard--list">
        <LeaderboardList key={timeFrame} timeFrame={timeFrame} currency={currency} />
      </div>
    </section>
  );
});
