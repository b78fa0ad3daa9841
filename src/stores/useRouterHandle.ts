import { useMemo } from 'react';
import { useLocation, useNavigate } from 'react-router';
import type { RouterHandle } from './NavigationStore';

/** Returns the router for `NavigationStore`. It changes with each address. */
export function useRouterHandle(): RouterHandle {
  const navigate = useNavigate();
  const location = useLocation();
  return useMemo(
    () => ({
      location,
      push: (address) => void navigate(address),
      replace: (address) => void navigate(address, { replace: true }),
      goBack: (steps = 1) => void navigate(-steps),
    }),
    [navigate, location],
  );
}
