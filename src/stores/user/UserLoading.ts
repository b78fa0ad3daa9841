import { queuePrompt } from '@/device/promptQueue';
import { LanguageStore } from '@/i18n/LanguageStore';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { firstScreen } from '@/lib/firstScreen';
import { latestOnly } from '@/lib/latestOnly';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { withTimeout } from '@/lib/withTimeout';
import { umsClient } from '@/services/clients';
import { loadWithRetry } from '@/services/onServiceBack';
import { remoteSettings } from '@/services/remoteSettings';
import { settings } from '@/services/settings';
import { startFeatures } from '../featureStarts';
import { LandingStore } from '../LandingStore';
import { RequirementsStore } from '../money/RequirementsStore';
import { NavigationStore } from '../NavigationStore';
import { TrackingStore } from '../TrackingStore';
import { finishedSignUp } from './finishedSignUp';
import { HelpDesk } from './HelpDesk';
import { RemoteConfiguration } from './RemoteConfiguration';
import { retryUntilLoaded } from './retryUntilLoaded';
import { UserNotices } from './UserNotices';
import { UserProgress } from './UserProgress';
import { UserPromotions } from './UserPromotions';
import { UserRecord } from './UserRecord';
import { UserRights } from './UserRights';

const latestPush = latestOnly();

/** For what the user can do without: neither a full device nor an odd answer may stop the start. */
const logged = (failure: unknown) => console.error('The user is not fully loaded or stored', failure);

/** Loads the signed-in user. It comes with the first screen of users: guests have nothing of it. */
export const UserLoading = createStore(
  class UserLoading extends BaseStore {
    #stopLoading = () => {};

    override reset() {
      this.#stopLoading();
      super.reset();
    }

    /**
     * Loads what decides about the first screen, all of it side by side: the record, whether the sign-up is complete, the
     * rights, the settings, and what is missing for payments where the settings call that urgent. Only the record is worth
     * a long wait. Everything else comes when it comes.
     */
    async load(isCurrent: () => boolean): Promise<boolean> {
      const known = (ask: () => Promise<boolean | undefined>) => retryUntilLoaded(ask, isCurrent);
      const requirements = known(RequirementsStore.fetchRequirements);
      const answers = withTimeout(
        Promise.all([
          finishedSignUp.isOwn || known(this.checkSignUp),
          known(UserRights.getRiskManagementStatus),
          known(RemoteConfiguration.getConfigurations).then(() =>
            RequirementsStore.shouldAddInfo === undefined ? requirements : undefined,
          ),
        ]),
      );
      const hasRecord = await UserRecord.getUserInfo();
      if (!hasRecord || !isCurrent()) return false;
      retryUntilAnswered(async () => {
        // Read anew at each try: the user may have chosen another one meanwhile.
        if (isCurrent()) await LanguageStore.init(UserRecord.user.lang);
        return true;
      });
      const onboarding = withTimeout(UserProgress.getOnboarding());
      // Nothing is shown that they would take away again. What hangs keeps nobody out.
      await answers;
      await this.showStreamingOffer(onboarding);
      if (!isCurrent()) return false;
      UserRecord.setSuccess();
      UserRecord.toStorage().catch(logged);
      this.initData().catch(logged);
      return true;
    }

    /** Keeps a user whose sign-up lacks something at the page that asks for it. */
    private checkSignUp(): Promise<boolean | undefined> {
      return this.trackRequest('signUp', umsClient.get('user/isRegistrationCompleted'), (isComplete) => {
        // Only a plain no is one.
        if (isComplete !== false || finishedSignUp.isOwn) return;
        if (UserRecord.status.user === 'PENDING') NavigationStore.block();
        // Somebody who is in already may be in the middle of something.
        else queuePrompt('sign-up', { open: NavigationStore.block });
      });
    }

    /** Loads what the first screen can do without. */
    async initData(): Promise<void> {
      if (NavigationStore.isBlocked) return;
      void startFeatures();
      this.startPush().catch(logged);
      this.startNotices().catch(logged);
      // A request to join names its discount, and lists show the price with it.
      this.#stopLoading();
      this.#stopLoading = loadWithRetry(UserPromotions.getPromos, UserNotices.getClosedCountryInfo);
      await this.reportCampaign();
    }

    /** Loads what no first screen shows. */
    private async startNotices(): Promise<void> {
      const { id } = UserRecord.user;
      await firstScreen.whenReady();
      if (UserRecord.user.id !== id) return;
      await Promise.all([
        UserNotices.checkNetflixMigration(),
        HelpDesk.getSupportChatConfig(),
        HelpDesk.getNotificationUserInfo(),
      ]);
    }

    /** Has push messages come for this user. They wait until the first screen has what it needs. */
    private async startPush(): Promise<void> {
      const { id } = UserRecord.user;
      if (!settings.ONESIGNAL || !id) return;
      const isCurrent = latestPush.start();
      await firstScreen.whenReady();
      if (!isCurrent()) return;
      const { startPush } = await import('../push/startPush');
      await startPush(id, isCurrent);
    }

    /** The campaign that brought the user may bring a promotion with it. */
    private async reportCampaign(): Promise<void> {
      if (await TrackingStore.reportPromo()) await UserPromotions.getFreeMonths();
    }

    /** Italians land once at an offer of a streaming service. Only for them the start waits to hear who has seen it. */
    private async showStreamingOffer(onboarding: Promise<unknown>): Promise<void> {
      const { configurations } = RemoteConfiguration;
      const isOn = remoteSettings.flag(configurations, 'frontEnd.showDisneyLandingPage', false);
      if (!isOn || UserRecord.user.country !== 'IT') return;
      await onboarding;
      if (UserProgress.hasPassed('landed_disney_plus') === false)
        LandingStore.showFirst('/disney-plus-landing');
    }
  },
);
