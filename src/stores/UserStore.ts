import { runInAction } from 'mobx';
import { JsonStorage } from '@/device/jsonStorage';
import { LanguageStore } from '@/i18n/LanguageStore';
import { createStore } from '@/lib/BaseStore';
import { inTime } from '@/lib/inTime';
import { type ErrorValue, failureKind, isError } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { latestOnly } from '@/services/latest';
import type { UserInfo } from '@/services/records';
import { remoteSettings } from '@/services/remoteSettings';
import { msUntilTokenExpiry, session } from '@/services/session';
import { getSignUpStatus } from './auth/signUpStatus';
import { NavigationStore } from './NavigationStore';
import { TrackingStore } from './TrackingStore';
import { merged } from './user/merged';
import { signedInUser } from './user/SignedInUser';
import { UserNotices } from './user/UserNotices';

const STORAGE_KEY = 'UserStore';

const latestStart = latestOnly();

/** For what the user can do without: neither a full device nor an odd answer may stop the start. */
const logged = (failure: unknown) => console.error('The user is not fully loaded or stored', failure);

/**
 * The signed-in user. Every class below this one adds a matter of its own: records and permissions, promotions, figures,
 * progress, notices. Here they are brought up at a start, and `status.user` says which screens come first.
 */
export const UserStore = createStore(
  class UserStore extends UserNotices {
    /** Loads the user. Ends in EXPIRED when the session is over, in ERROR when another try may help. */
    async init(): Promise<boolean> {
      const isCurrent = latestStart.start();
      this.setPending();
      await this.fromStorage();
      if (!isCurrent()) return false;
      if (msUntilTokenExpiry(session.token) <= 0) {
        runInAction(() => {
          this.status.user = 'EXPIRED';
        });
        return false;
      }

      // Everything at once: `receive` lets each answer wait for the user's record, and none for another's.
      const record = umsClient.get<UserInfo>('getUserInfo');
      this.arrival = inTime(record).then((user) => isCurrent() && this.welcome(user));
      const known = Promise.all([
        getSignUpStatus(),
        this.getConfigurations(),
        this.getRiskManagementStatus(),
        this.getOnboarding(),
      ]);
      const loads = [
        this.initData(known.then(([isSignUpComplete]) => isSignUpComplete)),
        this.getSupportChatConfig(),
        this.getNotificationUserInfo(),
      ];
      if (!(await this.arrival)) return false;
      await inTime(Promise.all(loads)).catch(logged);
      if (!isCurrent()) return false;
      await this.toStorage().catch(logged);
      if (!isCurrent()) return false;
      this.setSuccess();
      this.checkNetflixMigration().catch(logged);
      return true;
    }

    /** Takes the record over, or says why the start ends here. */
    private welcome(user: UserInfo | ErrorValue | undefined): boolean {
      if (isError(user) || !user?.id) {
        this.status.user = failureKind(user) === 'unauthorised' ? 'EXPIRED' : 'ERROR';
        return false;
      }
      this.user = signedInUser(user);
      LanguageStore.init(user.lang).catch(logged);
      if (TrackingStore.promo) {
        // The campaign may bring a promotion with it.
        TrackingStore.trackUserPromo(TrackingStore.promo).then(this.getFree4Ever).catch(logged);
      }
      return true;
    }

    /**
     * Loads what the first screen shows, and leads to the page that comes before it. The loads don't wait for the
     * answer whether the sign-up is complete, because it nearly always is.
     */
    async initData(isSignUpComplete: boolean | Promise<boolean>): Promise<void> {
      const promos = this.getPromos();
      const goesOn = await this.receive(Promise.resolve(isSignUpComplete), (isComplete) => {
        if (!isComplete) {
          NavigationStore.stack('/complete-sign-up');
          NavigationStore.block();
        } else if (this.isLandingDue) {
          NavigationStore.stack('/disney-plus-landing');
        }
        return isComplete;
      });
      if (goesOn) await Promise.all([this.getClosedCountryInfo(), promos]);
    }

    private get isLandingDue(): boolean {
      const isOn = remoteSettings.flag(this.configurations, 'frontEnd.showDisneyLandingPage', false);
      return isOn && this.user.country === 'IT' && !this.user.onboarding.landedDisneyPlus;
    }

    setPending() {
      this.status.user = 'PENDING';
    }

    setSuccess() {
      this.status.user = this.user.firstTime ? 'SUCCESS' : 'SUCCESS_OB';
    }

    /** Notes that the welcome steps are done, which opens the app itself. */
    async setFirstTime(): Promise<boolean> {
      const { firstTime } = this.user;
      if (typeof firstTime === 'string' && firstTime) return false;
      return this.receive(umsClient.post('/firstTime', {}), (reply) => {
        if (isError(reply)) return false;
        this.user.firstTime = true;
        this.status.user = 'SUCCESS';
        return true;
      });
    }

    /** Takes over what the user changed in the profile. */
    update(profile: { profileImage?: string | null }) {
      this.user = { ...merged(this.user, profile), image: profile.profileImage ?? null };
    }

    /** False when what was stored is damaged; it is dropped, since the service has the record anyway. */
    async fromStorage(): Promise<boolean> {
      const isCurrent = latestOnly().start();
      try {
        const stored = await JsonStorage.get<{ user?: unknown }>(STORAGE_KEY);
        if (stored?.user && isCurrent()) {
          runInAction(() => {
            this.user = signedInUser(stored.user);
          });
        }
        return true;
      } catch (failure) {
        logged(failure);
        this.forget();
        return false;
      }
    }

    /** "lastUserInfo" outlives the sign-out, so it holds no more than what the PIN log-in greets its user with. */
    async toStorage(): Promise<void> {
      const { user } = this;
      const { id, name, surname, image } = user;
      if (!id) return;
      // Both at once: no sign-out may come between them, or the second would outlast it.
      await Promise.all([
        JsonStorage.set('lastUserInfo', { id, name, surname, image }),
        JsonStorage.set(STORAGE_KEY, { user }),
      ]);
    }

    override reset() {
      super.reset();
      this.forget();
    }

    private forget() {
      JsonStorage.remove(STORAGE_KEY).catch(logged);
    }
  },
);
