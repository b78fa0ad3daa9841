import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { network } from '@/device/network';
import { isNative } from '@/device/platform';
import { storedUser } from '@/device/storedUser';
import { useDeferredReady } from '@/kit/hooks/useDeferredReady';
import { lazyScreen } from '@/kit/lazyScreen';
import { firstScreen } from '@/lib/firstScreen';
import { matchRow } from '@/lib/matchRow';
import { withTimeout } from '@/lib/withTimeout';
import { SessionRecorder } from '@/services/recorder/SessionRecorder';
import { onSessionRefused } from '@/services/request';
import { msUntilTokenExpiry } from '@/services/session';
import { AppShellStore } from '@/stores/AppShellStore';
import { AuthStore } from '@/stores/auth/AuthStore';
import { UserRecord } from '@/stores/user/UserRecord';
import { UserStart } from '@/stores/user/UserStart';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { GuestCaptcha } from './guest/GuestCaptcha';
import { offerNewerVersion } from './start/offerNewerVersion';
import { trackedLink } from './start/startAddress';

const NordigenFallback = lazyScreen(() => import('./NordigenFallback'));

/** Guests may have come for another page. */
const LOG_IN_PATIENCE_MS = 1000;

/** Takes the log-in along: it would put up a sign of waiting of its own first. */
const GuestStack = lazyScreen(async () => {
  const stack = await import('./GuestStack');
  await withTimeout(stack.logIn, LOG_IN_PATIENCE_MS);
  return stack;
});
/** Whoever signs in gets all features. */
const UserStatusSwitch = lazyScreen(async () => {
  const [screen, { openFeatures }] = await Promise.all([
    import('./UserStatusSwitch'),
    import('./start/openFeatures'),
  ]);
  openFeatures();
  return screen;
});

/** The app goes on where it was, if it had got anywhere and the session hasn't run out meanwhile. */
const isSessionKnown = () =>
  AuthStore.status === 'ERROR' ||
  (['SUCCESS', 'SUCCESS_OB'].includes(UserRecord.status.user) && msUntilTokenExpiry(AuthStore.token) > 0);

async function restoreSession(): Promise<void> {
  if (isSessionKnown()) return;
  // Who left no user record comes as a guest: the code of the screens loads while the session is looked up.
  (storedUser() ? UserStatusSwitch : GuestStack).preload().catch(console.warn);
  await Promise.all([AppShellStore.init(), AuthStore.init().then(UserStart.init)]);
}

/** A session may have run out while the device slept. Nothing else is disturbed: phones change their network at any time. */
function endOldSession(isConnected: boolean): void {
  const { token } = AuthStore;
  if (isConnected && token && msUntilTokenExpiry(token) <= 0) void AppShellStore.endExpiredSession();
}

async function fixFontScale(): Promise<void> {
  const { TextZoom } = await import('@capacitor/text-zoom');
  await TextZoom.set({ value: 1 });
}

/** Who is there? A guest, a user, or nobody knows yet. */
const AuthStatusSwitch = observer(function AuthStatusSwitch() {
  const status = useDeferredReady<string>(AuthStore.status, 'PENDING');
  if (status === 'ERROR') {
    return (
      <>
        <GuestCaptcha />
        <GuestStack />
      </>
    );
  }
  if (status === 'SUCCESS') return <UserStatusSwitch />;
  return <TopProgressBar />;
});

/** Only for links that ask for it. */
async function reportLink(link: string): Promise<void> {
  await firstScreen.whenReady();
  const { trackUserLoop } = await import('@/promo/campaigns/trackUserLoop');
  await trackUserLoop(link);
}

export function App() {
  useEffect(() => {
    const followWidth = () => AppShellStore.set('screen.width', window.innerWidth);
    window.addEventListener('resize', followWidth);
    SessionRecorder.init();
    void restoreSession();
    void offerNewerVersion();
    const link = trackedLink();
    if (link) reportLink(link).catch(console.warn);
    // The system's font scale would break the layout of the native app.
    if (isNative()) fixFontScale().catch(console.warn);
    const stopFollowing = network.follow(endOldSession);
    return () => {
      stopFollowing();
      window.removeEventListener('resize', followWidth);
    };
  }, []);

  // Whichever request first hears that the session is over ends it for all.
  useEffect(() => onSessionRefused(() => void AppShellStore.endExpiredSession()), []);

  const { pathname } = useLocation();
  return matchRow({ path: '/nordigen-fallback', exact: true }, pathname) ? (
    <NordigenFallback />
  ) : (
    <AuthStatusSwitch />
  );
}
