import { injectScript } from '@/lib/injectScript';
import { loadOnce } from '@/lib/loadOnce';
import { settings } from '@/services/settings';
import type { PushHandlers, PushPlugin } from './PushPlugin';

interface WebScript {
  init(options: {
    appId: string;
    notifyButton: { enable: boolean };
    autoResubscribe: boolean;
    serviceWorkerParam: { scope: string };
    /** Where the workers' files lie. */
    path: string;
  }): Promise<unknown>;
  on(event: 'notificationDisplay', listener: (message: { data?: unknown }) => void): void;
  setExternalUserId(id: string): Promise<unknown>;
  registerForPushNotifications(): Promise<unknown>;
  isPushNotificationsSupported(): boolean | Promise<boolean>;
  isPushNotificationsEnabled(): Promise<boolean>;
}

declare global {
  var OneSignal: WebScript;
}

/** Push messages of a browser, by the service's own script. */
class OneSignalPushNotificationWebPlugin implements PushPlugin {
  private onDisplay: PushHandlers['onDisplay'] = () => {};

  /** Once a page: the script would hand each message to every listener that it was ever given. */
  private start = loadOnce(async () => {
    if (!mayLoadOutsideScripts()) throw new Error('This page loads no outside scripts');
    await injectScript({ src: settings.ONESIGNAL_SCRIPT });
    await OneSignal.init({
      appId: settings.ONESIGNAL,
      notifyButton: { enable: false },
      autoResubscribe: true,
      // A scope has one worker, and that of the whole site keeps the app offline.
      serviceWorkerParam: { scope: `${settings.BASENAME}/push/` },
      path: `${settings.BASENAME}/`,
    });
    OneSignal.on('notificationDisplay', ({ data }) => this.onDisplay(data));
  });

  initialize({ onDisplay }: PushHandlers) {
    this.onDisplay = onDisplay;
    return this.start();
  }

  /** A browser asks once: after a "no" only its own settings change that. */
  async isConsentTriggerable() {
    if (globalThis.Notification?.permission !== 'default') return false;
    await this.start();
    return (
      (await OneSignal.isPushNotificationsSupported()) && !(await OneSignal.isPushNotificationsEnabled())
    );
  }

  async setUserId(id: number | string) {
    await this.start();
    await OneSignal.setExternalUserId(String(id));
  }

  async showNativePrompt() {
    await this.start();
    await OneSignal.registerForPushNotifications();
  }
}

export default (): PushPlugin => new OneSignalPushNotificationWebPlugin();
