import { useEffect } from 'react';
import useSWR from 'swr';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { fetchUms } from '@/services/fetchers';
import { MISSIONS_PATH } from '@/services/missionsPath';
import { useSocialLogin } from '@/stores/auth/useSocialLogin';
import { UserStore } from '@/stores/UserStore';
import { AccountScreen } from '@/ui/page/AccountScreen';
import { MissionGroup } from './MissionGroup';
import { type Mission, missionsIn } from './missionKinds';
import { TrustSummary } from './TrustSummary';
import './AccountTrust.css';

/** The missions hold for so long, unless the user's record brings news. */
const fresh = { dedupingInterval: 360_000 };

const lookForNews = () => void UserStore.getUserInfo();

/** How far others can trust the user, what that is made of, and how to raise it. */
export default function AccountTrust() {
  const { data, error, mutate, isValidating } = useSWR<Mission[] | null>(MISSIONS_PATH, fetchUms, fresh);
  const isThere = data !== undefined;
  const missions = missionsIn(data);
  // Some of it is up to others, or was done elsewhere.
  useEffect(lookForNews, []);
  useOnPageFocus(lookForNews);
  useSocialLogin();

  return (
    <AccountScreen
      tab="trust"
      wide
      isWaiting={!isThere}
      failure={!isThere && error}
      onRetry={() => mutate()}
      isRetrying={isValidating}
    >
      {isThere && (
        <div className="AccountTrust">
          <TrustSummary missions={missions} />
          <MissionGroup kind="MISSION" missions={missions} />
          <MissionGroup kind="ACHIEVEMENT" missions={missions} />
          <MissionGroup kind="MALUS" missions={missions} />
        </div>
      )}
    </AccountScreen>
  );
}
