import { useEffect, useState } from 'react';
import { isNative } from '@/device/platform';
import { registeredFlag } from '@/device/registeredFlag';
import { visitedFlag } from '@/device/visitedFlag';
import { withTimeout } from '@/lib/withTimeout';
import { remoteSettings } from '@/services/remoteSettings';
import { RemoteConfiguration } from '@/stores/user/RemoteConfiguration';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { Detour } from '../landing/Detour';

async function pickEntrance(): Promise<string> {
  const [isDeviceRegistered, wasHereBefore] = await Promise.all([registeredFlag.read(), visitedFlag.read()]);
  if (isNative() && isDeviceRegistered) return '/pin-login';
  if (wasHereBefore) return '/login';
  // The operator decides where newcomers start; without an answer it is the log-in.
  await withTimeout(RemoteConfiguration.getPublicConfigurations());
  const { publicConfigurations } = RemoteConfiguration;
  const startsWithSignUp = remoteSettings.flag(
    publicConfigurations,
    'frontEnd.public.bootDefault.signUp',
    false,
  );
  return startsWithSignUp ? '/sign-up' : '/login';
}

/** Sends a guest to the entrance that fits, and remembers where they wanted to go. */
export function GuestRedirect() {
  const [entrance, setEntrance] = useState<string>();

  useEffect(() => {
    let isShown = true;
    void pickEntrance().then((path) => isShown && setEntrance(path));
    return () => {
      isShown = false;
    };
  }, []);

  return entrance ? <Detour to={entrance} /> : <TopProgressBar />;
}
