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

/** The missions are cached for six minutes, unless the user's record changes. */
const fresh = { dedupingInterval: 360_000 };

const lookForNews = () => void UserStore.getUserInfo();

/** The user's trust level and the missions that raise or lower it. */
export default function AccountTrust() {
  const { data, error, mutate, isValidating } = useSWR<Mission[] | null>(MISSIONS_PATH, fetchUms, fresh);
  const isThere = data !== undefined;
  const missions = missionsIn(data);
  // Missions may have been completed elsewhere, some of them by other users.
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
