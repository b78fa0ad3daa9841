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

/** Logs the failure of an optional step. Full storage or an unexpected response must not stop the start. */
const logFailure = (failure: unknown) => console.error('The user is not fully loaded or stored', failure);

/** Loads the signed-in user. Lazy-loaded, as guests don't need this code. */
export const UserLoading = createStore(
  class UserLoading extends BaseStore {
    #stopLoading = () => {};

    override reset() {
      this.#stopLoading();
      super.reset();
    }

    /**
     * Loads what determines the first screen, in parallel: the user's record, whether the sign-up is
     * complete, permissions, settings, and the payment information that the user still has to submit. Only
     * the record is required. The other requests are awaited up to a timeout, and may finish later.
     */
    async load(isCurrent: () => boolean): Promise<boolean> {
      const retry = (load: () => Promise<boolean | undefined>) => retryUntilLoaded(load, isCurrent);
      const requirements = retry(RequirementsStore.fetchRequirements);
      const otherRequests = withTimeout(
        Promise.all([
          finishedSignUp.isOwn || retry(this.checkSignUp),
          retry(UserRights.getRiskManagementStatus),
          retry(RemoteConfiguration.getConfigurations).then(() =>
            RequirementsStore.shouldAddInfo === undefined ? requirements : undefined,
          ),
        ]),
      );
      const hasRecord = await UserRecord.getUserInfo();
      if (!hasRecord || !isCurrent()) return false;
      retryUntilAnswered(async () => {
        // Read at each attempt: the user may have changed the language meanwhile.
        if (isCurrent()) await LanguageStore.init(UserRecord.user.lang);
        return true;
      });
      const onboarding = withTimeout(UserProgress.getOnboarding());
      // The first screen waits for these responses, up to a timeout, as they may hide parts of it.
      await otherRequests;
      await this.showStreamingOffer(onboarding);
      if (!isCurrent()) return false;
      UserRecord.setSuccess();
      UserRecord.toStorage().catch(logFailure);
      this.initData().catch(logFailure);
      return true;
    }

    /** Blocks the user on the page for missing information while the sign-up is incomplete. */
    private checkSignUp(): Promise<boolean | undefined> {
      return this.trackRequest('signUp', umsClient.get('user/isRegistrationCompleted'), (isComplete) => {
        // Any other response counts as complete.
        if (isComplete !== false || finishedSignUp.isOwn) return;
        if (UserRecord.status.user === 'PENDING') NavigationStore.block();
        // The user is in the app already: don't interrupt what they are doing.
        else queuePrompt('sign-up', { open: NavigationStore.block });
      });
    }

    /** Loads what the first screen doesn't need. */
    async initData(): Promise<void> {
      if (NavigationStore.isBlocked) return;
      void startFeatures();
      this.startPush().catch(logFailure);
      this.startNotices().catch(logFailure);
      // Requests to join and the prices in lists depend on the discounts.
      this.#stopLoading();
      this.#stopLoading = loadWithRetry(UserPromotions.getPromos, UserNotices.getClosedCountryInfo);
      await this.reportCampaign();
    }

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

    private async startPush(): Promise<void> {
      const { id } = UserRecord.user;
      if (!settings.ONESIGNAL || !id) return;
      const isCurrent = latestPush.start();
      await firstScreen.whenReady();
      if (!isCurrent()) return;
      const { startPush } = await import('../push/startPush');
      await startPush(id, isCurrent);
    }

    /** The campaign may include a promotion, so the free months are reloaded. */
    private async reportCampaign(): Promise<void> {
      if (await TrackingStore.reportPromo()) await UserPromotions.getFreeMonths();
    }

    /** Shows users in Italy a streaming offer once. Only they have to wait for the onboarding response. */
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
