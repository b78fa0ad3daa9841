import { AppShellStore } from '../AppShellStore';
import { PushService } from './PushService';

/** A message has come while the app is open. One for somebody who was signed in before is nobody's business here. */
export function receivePush(data: unknown, onDisplay: (message: unknown) => void): void {
  if (!PushService.isForUser) return;
  onDisplay(data);
  AppShellStore.set('onesignalNotification', Object(data));
}
