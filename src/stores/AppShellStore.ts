import { runInAction } from 'mobx';
import { type DeviceInfo, readDeviceId, readDeviceInfo } from '@/device/deviceInfo';
import { JsonStorage } from '@/device/jsonStorage';
import { isNative } from '@/device/platform';
import { registeredFlag } from '@/device/registeredFlag';
import { address } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { plainClient, umsClient } from '@/services/clients';
import type { AuthPayload } from '@/services/session';
import { Breakpoint } from './AppEnums';
import type { AttributionRecord } from './attribution/AttributionRecord';
import { JOIN_REQUESTS } from './attribution/landing';
import type { DropdownSheet } from './DropdownSheet';
import { LoaderStore } from './LoaderStore';
import { NavigationStore } from './NavigationStore';
import { openPromoModal } from './openPromoModal';
import { signIn } from './signIn';
import { endExpiredSession, signOut } from './signOut';
import { UserStore } from './UserStore';

/** How often a user is offered to register the device for the log-in by PIN. */
const PIN_OFFERS = 3;

/** What belongs to the app as a whole: the device, the window, the link that opened it, and signing in and out. */
export const AppShellStore = createStore(
  class AppShellStore extends BaseStore {
    static override readonly byReference = ['dropdown'];

    deviceInfo: Partial<DeviceInfo> = {};
    deviceId = '';
    /** Replaced as a whole, never changed in place. */
    dropdown: DropdownSheet = {};
    /** What the address that opened the app said. */
    params: Partial<AttributionRecord> = {};
    screen = { width: window.innerWidth, height: window.innerHeight };
    /** The published version, once it is known. */
    version: number | '' = '';
    /** The data of the last push notification that came while the app was open. */
    onesignalNotification: Record<string, unknown> | undefined = undefined;

    /** Device, window and version outlive a sign-out. */
    override reset() {
      this.params = {};
      this.dropdown = {};
    }

    get desktop(): boolean {
      return this.screen.width >= Breakpoint.DESKTOP;
    }

    /** Tablets count as mobile. */
    get mobile(): boolean {
      return !this.desktop;
    }

    async init(): Promise<void> {
      const [deviceId, deviceInfo] = await Promise.all([readDeviceId(), readDeviceInfo()]);
      runInAction(() => Object.assign(this, { deviceId, deviceInfo }));
    }

    /** Runs after every sign-in. The sign-up's completion still needs to know where the user came from. */
    async onAuthSuccess(payload: AuthPayload, keepTracking = false): Promise<void> {
      if (!(await signIn(payload, keepTracking))) return;
      NavigationStore.root('auth');
      this.handleParams();
      LoaderStore.hide();
    }

    /** Signs the user out. */
    clearStorage(): Promise<void> {
      return signOut();
    }

    /** For whoever notices that the session has expired. */
    endExpiredSession(): Promise<void> {
      return endExpiredSession();
    }

    /** Opens what the link that brought the user asked for, now that somebody is signed in. */
    handleParams() {
      const { utm, sharingRequestId } = this.params;
      const isThere = NavigationStore.route === '/free4ever';
      if (utm?.utm_term === 'freeforever' && !isThere) NavigationStore.stack('/free4ever');
      if (sharingRequestId) NavigationStore.stack(JOIN_REQUESTS, { ...this.params });
    }

    clearLinkParams() {
      this.params.post = undefined;
    }

    openPromoModal(): Promise<void> {
      return openPromoModal();
    }

    async isDeviceRegistered(): Promise<boolean> {
      const path = address`/device/isDeviceRegistered?uuid=${this.deviceId}`;
      const reply = await umsClient.get(path);
      return !isError(reply) && Boolean(reply);
    }

    /** After a log-in on a phone: offers to register the device for the log-in by PIN, a few times per user. */
    async checkPinAuth(): Promise<false | undefined> {
      if (!isNative()) return false;
      const isRegistered = await this.isDeviceRegistered();
      await registeredFlag.store(isRegistered);
      const { id } = UserStore.user;
      if (isRegistered || !id) return undefined;
      const stored = await JsonStorage.get<Record<string, number>>('UserPinAuths').catch(() => null);
      const count = (stored?.[id] ?? 0) + 1;
      const offers = { ...stored, [id]: count };
      if (count > PIN_OFFERS) return undefined;
      JsonStorage.set('UserPinAuths', offers).catch((failure) =>
        console.error('An offer is not counted', failure),
      );
      NavigationStore.stack('/pin-auth');
      return undefined;
    }

    /** Asks which version is published. False when that can't be told. */
    async getVersion(): Promise<number | false> {
      // A fresh address each time, so that no cache answers.
      const reply = await plainClient.get(`${window.location.origin}/version.json?t=${Date.now()}`);
      const version = Number.parseFloat(Object(reply).version);
      if (isError(reply) || Number.isNaN(version)) return false;
      runInAction(() => {
        this.version = version;
      });
      return version;
    }
  },
);
