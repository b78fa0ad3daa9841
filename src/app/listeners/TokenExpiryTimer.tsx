import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { startLongTimer } from '@/lib/longTimer';
import { msUntilTokenExpiry } from '@/services/session';
import { AppShellStore } from '@/stores/AppShellStore';
import { AuthStore } from '@/stores/auth/AuthStore';

/** Ends the session when its token does, without waiting for a service to refuse it. */
export function TokenExpiryTimer({ token }: { token: string }) {
  const navigate = useNavigate();

  useEffect(() => {
    const left = msUntilTokenExpiry(token);
    // A session that had run out before the start is ended by the user's status.
    if (!token || left <= 0) return undefined;
    return startLongTimer(() => {
      void AppShellStore.endExpiredSession();
      navigate('/logout', { replace: true, state: {} });
    }, left);
  }, [token, navigate]);

  return null;
}

export const CurrentTokenExpiryTimer = observer(() => <TokenExpiryTimer token={AuthStore.token} />);
