import { useEffect, useState } from 'react';
import { isNative } from '@/device/platform';
import { registeredFlag } from '@/device/registeredFlag';
import { visitedFlag } from '@/device/visitedFlag';
import { withTimeout } from '@/lib/withTimeout';
import { remoteSettings } from '@/services/remoteSettings';
import { RemoteConfiguration } from '@/stores/user/RemoteConfiguration';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { Detour } from '../landing/Detour';

async function pickAuthPath(): Promise<string> {
  const [isDeviceRegistered, wasHereBefore] = await Promise.all([registeredFlag.read(), visitedFlag.read()]);
  if (isNative() && isDeviceRegistered) return '/pin-login';
  if (wasHereBefore) return '/login';
  // A remote setting decides between sign-up and log-in for new visitors. Defaults to the log-in.
  await withTimeout(RemoteConfiguration.getPublicConfigurations());
  const { publicConfigurations } = RemoteConfiguration;
  const startsWithSignUp = remoteSettings.flag(
    publicConfigurations,
    'frontEnd.public.bootDefault.signUp',
    false,
  );
  return startsWithSignUp ? '/sign-up' : '/login';
}

/** Redirects a guest to the log-in, sign-up or PIN page, and stores the requested URL to return to later. */
export function GuestRedirect() {
  const [authPath, setAuthPath] = useState<string>();

  useEffect(() => {
    let isShown = true;
    void pickAuthPath().then((path) => isShown && setAuthPath(path));
    return () => {
      isShown = false;
    };
  }, []);

  return authPath ? <Detour to={authPath} /> : <TopProgressBar />;
}
