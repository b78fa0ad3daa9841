import { isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { SessionRecorder } from '@/services/recorder/SessionRecorder';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from '@/stores/UserStore';

/** Tags session recordings with the user's id and, if configured, with properties of the user. */
export async function recordUser(): Promise<void> {
  const { user, configurations } = UserStore;
  if (!user.id) return;
  SessionRecorder.user(user.id);
  if (!remoteSettings.flag(configurations, 'frontEnd.hotJarIdentityEnabled', false)) return;
  const networkInfo = await networkClient.get<object>('getUserNetworkInfo');
  // Another user may have signed in meanwhile.
  if (UserStore.user.id === user.id) SessionRecorder.identify(user, isError(networkInfo) ? {} : networkInfo);
}
