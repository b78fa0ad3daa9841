import { runInAction, when } from 'mobx';
import { type DeviceInfo, readDeviceId, readDeviceInfo } from '@/device/deviceInfo';
import { isNative } from '@/device/platform';
import { queuePrompt } from '@/device/promptQueue';
import { registeredFlag } from '@/device/registeredFlag';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { firstScreen } from '@/lib/firstScreen';
import { latestOnly } from '@/lib/latestOnly';
import { urlPath } from '@/lib/urls';
import { withTimeout } from '@/lib/withTimeout';
import { isError } from '@/services/AppError';
import { plainClient, umsClient } from '@/services/clients';
import { type AuthPayload, session } from '@/services/session';
import { settings } from '@/services/settings';
import { Breakpoint } from './AppEnums';
import type { AttributionRecord } from './attribution/AttributionRecord';
import { JOIN_REQUESTS_PATH } from './attribution/linkParameters';
import { countPinOffer } from './auth/countPinOffer';
import { signIn } from './auth/signIn';
import { endExpiredSession, signOut } from './auth/signOut';
import type { DropdownSheet } from './DropdownSheet';
import { LandingStore } from './LandingStore';
import { LoaderStore } from './LoaderStore';
import { linkSecrets } from './linkSecrets';
import { ModalStore } from './ModalStore';
import { NavigationStore } from './NavigationStore';
import { redirectTarget } from './redirectTarget';
import { TrackingStore } from './TrackingStore';
import { retryUntilLoaded } from './user/retryUntilLoaded';
import { UserRecord } from './user/UserRecord';

/**
 * Limits how long the check of the phone's registration delays the first screen. The PIN prompt can still
 * open later.
 */
const PIN_CHECK_TIMEOUT_MS = 2000;

/** App-wide state: device, window, parameters of the link that opened the app, sign-in and sign-out. */
export const AppShellStore = createStore(
  class AppShellStore extends BaseStore {
    static override readonly byReference = ['dropdown'];

    deviceInfo: Partial<DeviceInfo> = {};
    deviceId = '';
    /** Observed by reference: replace the whole object to update it. */
    dropdown: DropdownSheet = {};
    /** Parameters of the link that opened the app. Group invitations are stored in `redirectTarget`. */
    params: Partial<Omit<AttributionRecord, 'post'>> = {};
    screen = { width: window.innerWidth, height: window.innerHeight };
    version: number | '' = '';
    /** Data of the last push notification received while the app was open. */
    onesignalNotification: Record<string, unknown> | undefined = undefined;

    /** Keeps device, window and version, which don't depend on the user. */
    override reset() {
      this.params = {};
      this.dropdown = {};
      this.onesignalNotification = undefined;
    }

    get desktop(): boolean {
      return this.screen.width >= Breakpoint.DESKTOP;
    }

    /** Includes tablets. */
    get mobile(): boolean {
      return !this.desktop;
    }

    async init(): Promise<void> {
      const deviceId = await readDeviceId();
      runInAction(() => Object.assign(this, { deviceId }));
      // Only phones need the device info for the first screen.
      void (isNative() ? Promise.resolve() : firstScreen.whenReady()).then(async () => {
        const deviceInfo = await readDeviceInfo();
        runInAction(() => Object.assign(this, { deviceInfo }));
      });
    }

    /**
     * Runs after each sign-in. `keepTracking` keeps the attribution data, which a new user's sign-up still
     * needs.
     */
    async onAuthSuccess(payload: AuthPayload, keepTracking = false): Promise<void> {
      LandingStore.onSignIn(payload.token, keepTracking);
      // Removes a setting that only applies to new users.
      if (!keepTracking) void TrackingStore.save('skipOnBoarding', null);
      this.handleParams();
      linkSecrets.forget();
      if (await signIn(payload, keepTracking)) LoaderStore.hide();
    }

    /** Signs the user out. Also clears the secrets of opened links, so that the next user can't use them. */
    clearStorage(): Promise<void> {
      linkSecrets.forget();
      return signOut();
    }

    /**
     * Signs the user out after the session has expired. The link's parameters are kept for the next sign-in.
     */
    endExpiredSession(): Promise<void> {
      const { params } = this;
      return endExpiredSession(() => {
        this.params = params;
      });
    }

    /** Sets the page to open after the sign-in, as requested by the link that opened the app. */
    handleParams() {
      const { utm, sharingRequestId } = this.params;
      const { utm: storedUtm } = TrackingStore;
      // After a reload the campaign is only known from the storage. It may also be from an earlier visit, so a
      // requested page comes first.
      const term = utm?.utm_term ?? (NavigationStore.from ? undefined : storedUtm.utm_term);
      // The campaign applies to one sign-in only. After the next sign-in, the last page opens.
      this.params.utm = undefined;
      if (term === 'freeforever') LandingStore.setTarget('/free4ever');
      if (storedUtm.utm_term === 'freeforever')
        void TrackingStore.save('utm', { ...storedUtm, utm_term: undefined });
      if (!sharingRequestId) return;
      LandingStore.setTarget(JOIN_REQUESTS_PATH);
      NavigationStore.params = { ...this.params };
    }

    /** Clears a group invitation that was accepted or is invalid. */
    clearLinkParams() {
      redirectTarget.change({ invitation: undefined });
      linkSecrets.forget();
    }

    /** Whether the service knows this phone. Returns undefined if the request fails. */
    async isDeviceRegistered(token = session.token): Promise<boolean | undefined> {
      if (!this.deviceId) return undefined;
      const response = await umsClient.get(urlPath`/device/isDeviceRegistered?uuid=${this.deviceId}`, token);
      return isError(response) ? undefined : Boolean(response);
    }

    /** Phones only: offers to register the device for PIN log-in, up to three times per user. */
    async checkPinAuth(token = session.token): Promise<false | undefined> {
      if (!isNative()) return false;
      const userLoaded = when(() => session.token === token && UserRecord.status.user !== 'PENDING');
      const registrationCheck = retryUntilLoaded(async () => {
        const isRegistered = await this.isDeviceRegistered(token);
        // The request failed: keep the stored value and retry.
        if (isRegistered === undefined) return false;
        await userLoaded;
        const { id } = UserRecord.user;
        await registeredFlag.store(isRegistered).catch(console.warn);
        if (!isRegistered && id) await LandingStore.offer('/pin-auth', () => countPinOffer(id));
        return true;
      }, latestOnly().start());
      await LandingStore.decide(async () => {
        await userLoaded;
        await withTimeout(registrationCheck, PIN_CHECK_TIMEOUT_MS);
      });
      return undefined;
    }

    /**
     * Queues the prompt for push permission. Call it after an action that leads to notifications, such as
     * sending a request.
     */
    showNotificationPrompt(): void {
      if (!settings.ONESIGNAL) return;
      queuePrompt('push', {
        // The permission may have been granted or denied while the prompt was queued.
        prepare: async () => {
          await ModalStore.preload('pushTutorial');
          const { PushService } = await import('@/device/push/PushService');
          return (await PushService.isConsentTriggerable()) && PushService;
        },
        open: (pushService) => {
          if (!pushService) return false;
          // The explanation stays open until the user closes it, whatever the result of the browser's prompt.
          ModalStore.pending('pushTutorial');
          // Not awaited, as the user may never answer the browser's prompt.
          return void pushService.showNativePrompt();
        },
      });
    }

    async getVersion(): Promise<number | false> {
      // The timestamp bypasses caches.
      const response = await plainClient.get(
        `${window.location.origin}${settings.BASENAME}/version.json?t=${Date.now()}`,
      );
      const version = Number.parseFloat(Object(response).version);
      if (isError(response) || Number.isNaN(version)) return false;
      runInAction(() => {
        this.version = version;
      });
      return version;
    }
  },
);
