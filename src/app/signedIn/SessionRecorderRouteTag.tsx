import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { remoteSettings } from '@/services/remoteSettings';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';

/**
 * Adds the user's id to the URL of the configured pages, so that session recordings can be searched by user.
 */
export const SessionRecorderRouteTag = observer(function SessionRecorderRouteTag() {
  const navigate = useNavigate();
  const { navigator } = NavigationStore;
  const { configurations, user } = UserStore;
  const { id } = user;

  // biome-ignore lint/correctness/useExhaustiveDependencies: `navigator` changes on each navigation
  useEffect(() => {
    // Read from the store, as the rendered location may still be that of the previous page.
    const location = NavigationStore.navigator?.location;
    const pages = remoteSettings.json<unknown[]>(configurations, 'frontEnd.hjid.routes', []) ?? [];
    if (!id || !pages.some((start) => typeof start === 'string' && location?.pathname.startsWith(start)))
      return;
    const query = new URLSearchParams(location?.search);
    if (query.get('hjid') === String(id)) return;
    query.set('hjid', String(id));
    void navigate({ ...location, search: `?${query}` }, { replace: true, state: location?.state });
  }, [navigate, navigator, configurations, id]);

  return null;
});
