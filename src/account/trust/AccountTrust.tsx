import { useEffect } from 'react';
import useSWR from 'swr';
import { useReturn } from '@/kit/hooks/useReturn';
import { fetchUms } from '@/services/fetchers';
import { MISSIONS_PATH } from '@/services/missionsPath';
import { UserStore } from '@/stores/UserStore';
import { AccountScreen } from '@/ui/page/AccountScreen';
import { MissionGroup } from './MissionGroup';
import type { Mission } from './missionKinds';
import { TrustSummary } from './TrustSummary';
import './AccountTrust.css';

/** The missions hold for so long, unless the user's record brings news. */
const fresh = { dedupingInterval: 360_000 };

const lookForNews = () => void UserStore.getUserInfo();

/** How far others can trust the user, what that is made of, and how to raise it. */
export default function AccountTrust() {
  const { data, error, mutate, isValidating } = useSWR<Mission[]>(MISSIONS_PATH, fetchUms, fresh);
  // Some of it is up to others, or was done elsewhere.
  useEffect(lookForNews, []);
  useReturn(lookForNews);

  return (
    <AccountScreen
      tab="trust"
      wide
      isWaiting={!data}
      failure={!data && error}
      onRetry={() => mutate()}
      isRetrying={isValidating}
    >
      {data && (
        <div className="AccountTrust">
          <TrustSummary missions={data} />
          <MissionGroup kind="MISSION" missions={data} />
          <MissionGroup kind="ACHIEVEMENT" missions={data} />
          <MissionGroup kind="MALUS" missions={data} />
        </div>
      )}
    </AccountScreen>
  );
}
