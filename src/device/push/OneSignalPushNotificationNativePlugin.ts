import { settings } from '@/services/settings';
import type { PushHandlers, PushPlugin } from './PushPlugin';

interface PhoneNotification {
  additionalData?: unknown;
}

interface PhonePlugin {
  setAppId(appId: string): void;
  setNotificationOpenedHandler(
    handler: (opened: { action: { actionId?: string }; notification: PhoneNotification }) => void,
  ): void;
  setNotificationWillShowInForegroundHandler(
    handler: (event: {
      getNotification(): PhoneNotification;
      complete(notification: PhoneNotification): void;
    }) => void,
  ): void;
  setExternalUserId(id: string, onDone: () => void): void;
  promptForPushNotificationsWithUserResponse(onAnswer: () => void): void;
}

declare global {
  /** What the phone's shell offers beside the app's own plugins. */
  var plugins: { OneSignal: PhonePlugin };
}

/** Push messages of a phone. Its plugin holds one handler of each kind, so a new one takes the place of the one before. */
class OneSignalPushNotificationNativePlugin implements PushPlugin {
  async initialize({ onDisplay, onOpen }: PushHandlers) {
    const { OneSignal } = globalThis.plugins;
    OneSignal.setAppId(settings.ONESIGNAL);
    OneSignal.setNotificationOpenedHandler(({ action, notification }) =>
      onOpen(action.actionId, notification.additionalData),
    );
    OneSignal.setNotificationWillShowInForegroundHandler((event) => {
      const notification = event.getNotification();
      onDisplay(notification.additionalData);
      // The phone waits half a minute for this word before the message gets into its tray.
      event.complete(notification);
    });
  }

  /** A phone asks by itself. */
  async isConsentTriggerable() {
    return false;
  }

  setUserId(id: number | string) {
    return new Promise<void>((done) => globalThis.plugins.OneSignal.setExternalUserId(String(id), done));
  }

  showNativePrompt() {
    return new Promise<void>((done) =>
      globalThis.plugins.OneSignal.promptForPushNotificationsWithUserResponse(done),
    );
  }
}

export default (): PushPlugin => new OneSignalPushNotificationNativePlugin();
