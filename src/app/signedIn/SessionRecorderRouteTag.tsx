import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { leavePage } from '@/device/backSteps';
import { remoteSettings } from '@/services/remoteSettings';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';

/** Puts the user's id into the address of the pages that the operator names, so that their recordings can be found by it. */
export const SessionRecorderRouteTag = observer(function SessionRecorderRouteTag() {
  const navigate = useNavigate();
  // The address itself: this tree may still show the page before.
  const location = NavigationStore.navigator?.location;
  const { user, configurations } = UserStore;
  const pages = remoteSettings.json<unknown[]>(configurations, 'frontEnd.hjid.routes', []) ?? [];
  const isNamed = pages.some((start) => typeof start === 'string' && location?.pathname.startsWith(start));
  const id = isNamed && user.id ? String(user.id) : undefined;

  useEffect(() => {
    if (!id || !location) return;
    const query = new URLSearchParams(location.search);
    if (query.get('hjid') === id) return;
    query.set('hjid', id);
    const { state } = location;
    void leavePage(() => navigate({ ...location, search: `?${query}` }, { replace: true, state }));
  }, [id, navigate, location]);

  return null;
});
