import { isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import { SessionRecorder } from '@/services/recorder/SessionRecorder';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from '@/stores/UserStore';

/** Has recordings carry the user's id, and what kind of user it is where the operator wants that. */
export async function recordUser(): Promise<void> {
  const { user, configurations } = UserStore;
  if (!user.id) return;
  SessionRecorder.user(user.id);
  if (!remoteSettings.flag(configurations, 'frontEnd.hotJarIdentityEnabled', false)) return;
  const known = await networkClient.get<object>('getUserNetworkInfo');
  // Somebody else may have signed in meanwhile.
  if (UserStore.user.id === user.id) SessionRecorder.identify(user, isError(known) ? {} : known);
}
