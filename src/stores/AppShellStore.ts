import { runInAction, when } from 'mobx';
import { type DeviceInfo, readDeviceId, readDeviceInfo } from '@/device/deviceInfo';
import { isNative } from '@/device/platform';
import { queuePrompt } from '@/device/promptQueue';
import { registeredFlag } from '@/device/registeredFlag';
import { address } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { firstScreen } from '@/lib/firstScreen';
import { latestOnly } from '@/lib/latestOnly';
import { withTimeout } from '@/lib/withTimeout';
import { isError } from '@/services/AppError';
import { plainClient, umsClient } from '@/services/clients';
import { type AuthPayload, session } from '@/services/session';
import { settings } from '@/services/settings';
import { Breakpoint } from './AppEnums';
import type { AttributionRecord } from './attribution/AttributionRecord';
import { JOIN_REQUESTS } from './attribution/linkParameters';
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

/** How long the first screen of a phone waits to hear whether the service knows the phone. The offer comes later, too. */
const PIN_PATIENCE_MS = 2000;

/** What belongs to the app as a whole: the device, the window, the link that opened it, and signing in and out. */
export const AppShellStore = createStore(
  class AppShellStore extends BaseStore {
    static override readonly byReference = ['dropdown'];

    deviceInfo: Partial<DeviceInfo> = {};
    deviceId = '';
    /** Replaced as a whole, never changed in place. */
    dropdown: DropdownSheet = {};
    /** What the address that opened the app said. An invitation lies with the place to which it leads: `redirectTarget`. */
    params: Partial<Omit<AttributionRecord, 'post'>> = {};
    screen = { width: window.innerWidth, height: window.innerHeight };
    /** The published version, once it is known. */
    version: number | '' = '';
    /** The data of the last push notification that came while the app was open. */
    onesignalNotification: Record<string, unknown> | undefined = undefined;

    /** Device, window and version outlive a sign-out. */
    override reset() {
      this.params = {};
      this.dropdown = {};
      this.onesignalNotification = undefined;
    }

    get desktop(): boolean {
      return this.screen.width >= Breakpoint.DESKTOP;
    }

    /** Tablets count as mobile. */
    get mobile(): boolean {
      return !this.desktop;
    }

    async init(): Promise<void> {
      const deviceId = await readDeviceId();
      runInAction(() => Object.assign(this, { deviceId }));
      // Only a phone's first screen depends on the rest.
      void (isNative() ? Promise.resolve() : firstScreen.whenReady()).then(async () => {
        const deviceInfo = await readDeviceInfo();
        runInAction(() => Object.assign(this, { deviceInfo }));
      });
    }

    /** Runs after every sign-in. The sign-up's completion still needs to know where the user came from. */
    async onAuthSuccess(payload: AuthPayload, keepTracking = false): Promise<void> {
      LandingStore.welcome(payload.token, keepTracking);
      // Only who signs up after a look around needs no welcome.
      if (!keepTracking) void TrackingStore.keep('skipOnBoarding', null);
      this.handleParams();
      linkSecrets.forget();
      if (await signIn(payload, keepTracking)) LoaderStore.hide();
    }

    /** Signs the user out. The next user gets no invitation from the links opened before. */
    clearStorage(): Promise<void> {
      linkSecrets.forget();
      return signOut();
    }

    /** For whoever notices that the session has expired. What a link asked for waits for the next sign-in. */
    endExpiredSession(): Promise<void> {
      const { params } = this;
      return endExpiredSession(() => {
        this.params = params;
      });
    }

    /** Somebody signs in, and lands where the link asked that brought them. */
    handleParams() {
      const { utm, sharingRequestId } = this.params;
      // A page that was loaded anew on the way knows the campaign from what is stored.
      const term = utm?.utm_term ?? TrackingStore.utm.utm_term;
      // Whoever signs in again later goes on where they were.
      this.params.utm = undefined;
      if (term === 'freeforever') {
        LandingStore.remember('/free4ever');
        void TrackingStore.keep('utm', { ...TrackingStore.utm, utm_term: undefined });
      }
      if (!sharingRequestId) return;
      LandingStore.remember(JOIN_REQUESTS);
      NavigationStore.params = { ...this.params };
    }

    /** An invitation has served, or is worth nothing. */
    clearLinkParams() {
      redirectTarget.change({ invitation: undefined });
      linkSecrets.forget();
    }

    /** Whether the service knows this phone. Nothing when it doesn't say. */
    async isDeviceRegistered(token = session.token): Promise<boolean | undefined> {
      if (!this.deviceId) return undefined;
      const reply = await umsClient.get(address`/device/isDeviceRegistered?uuid=${this.deviceId}`, token);
      return isError(reply) ? undefined : Boolean(reply);
    }

    /** With a log-in on a phone: offers to register the device for the log-in by PIN, a few times per user. */
    async checkPinAuth(token = session.token): Promise<false | undefined> {
      if (!isNative()) return false;
      const user = when(() => session.token === token && UserRecord.status.user !== 'PENDING');
      const question = retryUntilLoaded(async () => {
        const isRegistered = await this.isDeviceRegistered(token);
        // Without an answer the phone keeps what it knew.
        if (isRegistered === undefined) return false;
        await user;
        const { id } = UserRecord.user;
        await registeredFlag.store(isRegistered).catch(console.warn);
        if (!isRegistered && id) await LandingStore.offer('/pin-auth', () => countPinOffer(id));
        return true;
      }, latestOnly().start());
      await LandingStore.decide(async () => {
        await user;
        await withTimeout(question, PIN_PATIENCE_MS);
      });
      return undefined;
    }

    /** To be called when there is something to hear about, such as an answer to a request. The question waits its turn. */
    showNotificationPrompt(): void {
      if (!settings.ONESIGNAL) return;
      queuePrompt('push', {
        // By then the question may have been answered.
        prepare: async () => {
          await ModalStore.preload('pushTutorial');
          const { PushService } = await import('@/device/push/PushService');
          return (await PushService.isConsentTriggerable()) && PushService;
        },
        open: (push) => {
          if (!push) return false;
          // It stands until it is put away, whatever becomes of the browser's question.
          ModalStore.pending('pushTutorial');
          return push.showNativePrompt();
        },
      });
    }

    /** Asks which version is published. False when that can't be told. */
    async getVersion(): Promise<number | false> {
      // A fresh address each time, so that no cache answers.
      const reply = await plainClient.get(
        `${window.location.origin}${settings.BASENAME}/version.json?t=${Date.now()}`,
      );
      const version = Number.parseFloat(Object(reply).version);
      if (isError(reply) || Number.isNaN(version)) return false;
      runInAction(() => {
        this.version = version;
      });
      return version;
    }
  },
);
