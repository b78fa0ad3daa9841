import { useEffect } from 'react';
import useSWR from 'swr';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import { fetchUms } from '@/services/fetchers';
import { MISSIONS_PATH } from '@/services/missionsPath';
import { useSocialLoginPreload } from '@/stores/auth/useSocialLoginPreload';
import { UserStore } from '@/stores/UserStore';
import { AccountScreen } from '@/ui/page/AccountScreen';
import { MissionGroup } from './MissionGroup';
import { type Mission, parseMissions } from './missionKinds';
import { TrustSummary } from './TrustSummary';
import './AccountTrust.css';

/** The missions are cached for six minutes, unless the user's record changes. */
const cacheOptions = { dedupingInterval: 360_000 };

const reloadUser = () => void UserStore.getUserInfo();

export default function AccountTrust() {
  const { data, error, mutate, isValidating } = useSWR<Mission[] | null>(
    MISSIONS_PATH,
    fetchUms,
    cacheOptions,
  );
  const isLoaded = data !== undefined;
  const missions = parseMissions(data);
  // Missions can be completed on another device, and some depend on other users.
  useEffect(reloadUser, []);
  useOnPageFocus(reloadUser);
  useSocialLoginPreload();

  return (
    <AccountScreen
      tab="trust"
      wide
      isLoading={!isLoaded}
      failure={!isLoaded && error}
      onRetry={() => mutate()}
      isRetrying={isValidating}
    >
      {isLoaded && (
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
