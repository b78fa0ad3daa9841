import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { startLongTimer } from '@/lib/longTimer';
import { msUntilTokenExpiry } from '@/services/session';
import { AppShellStore } from '@/stores/AppShellStore';
import { AuthStore } from '@/stores/auth/AuthStore';

/** Signs the user out as soon as the token expires, without waiting for a request to fail. */
export function TokenExpiryTimer({ token }: { token: string }) {
  const navigate = useNavigate();

  useEffect(() => {
    const msLeft = msUntilTokenExpiry(token);
    // A token that has expired before the app's start is handled when the user's status is loaded.
    if (!token || msLeft <= 0) return undefined;
    return startLongTimer(() => {
      void AppShellStore.endExpiredSession();
      navigate('/logout', { replace: true, state: {} });
    }, msLeft);
  }, [token, navigate]);

  return null;
}

export const CurrentTokenExpiryTimer = observer(() => <TokenExpiryTimer token={AuthStore.token} />);
