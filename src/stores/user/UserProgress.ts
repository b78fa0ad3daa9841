import { BaseStore, createStore } from '@/lib/BaseStore';
import { camelCase } from '@/lib/keyCase';
import { mergeLocalChanges } from '@/lib/mergeLocalChanges';
import { withQuery } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { umsClient, v1Client } from '@/services/clients';
import type { UserOnboarding } from './SignedInUser';
import { UserRecord } from './UserRecord';

const tutorials = [
  'serviceLike',
  'wowEffect',
  'firstChoice',
  'network',
  'postJoinInfo',
  'sharingServiceInfo',
  'payGroup',
  'sharingServiceCustomInfo',
  'adminCreation',
  'creationSuccess',
  'requestSentInfo',
  'postEditInfo',
  'vaultletPostRow',
  'vaultletManagerForm',
  'autoPromo',
];

/**
 * Key in `onboarding` for the time of the last payout request. Unlike completed steps, it is reported each
 * time. `tutorials` must not contain it, or `hideTutorial` would overwrite the time.
 */
const LATAM_PAYOUT = 'latamPayout';
const LATAM_PAYOUT_WAIT = 72 * 60 * 60 * 1000;

/** Users with a lower id know the app already. */
const FIRST_ID_WITH_TUTORIALS = 200_000;

interface TestVariant {
  test: string;
  variant: string;
}

const now = (): string => String(Date.now());

/** Completed welcome steps and tutorials, and the variants of A/B tests. */
export const UserProgress = createStore(
  class UserProgress extends BaseStore {
    abtests!: Record<string, string | undefined>;
    private isOnboardingKnown!: boolean;

    override factory() {
      this.abtests = {};
      this.isOnboardingKnown = false;
    }

    async getOnboarding(): Promise<boolean | undefined> {
      const knownSteps = this.isOnboardingKnown ? { ...UserRecord.user.onboarding } : {};
      return this.trackRequest(
        'onboarding',
        umsClient.get<UserOnboarding | null>('getUserOnboarding'),
        (completedSteps) => {
          const { user } = UserRecord;
          // Keeps steps that were completed before the response.
          user.onboarding = mergeLocalChanges({ ...completedSteps }, knownSteps, user.onboarding);
          this.isOnboardingKnown = true;
          if ((user.id ?? 0) < FIRST_ID_WITH_TUTORIALS) this.hideTutorial();
        },
      );
    }

    /**
     * Whether the user has completed a welcome step, a tutorial or a one-time dialog, such as "service_like";
     * undefined until loaded. Show the step only when this is false.
     */
    hasPassed(step: string): boolean | undefined {
      const time = UserRecord.user.onboarding[camelCase(step)];
      return time || time === null || this.isOnboardingKnown ? Boolean(time) : undefined;
    }

    /** Reports a completed step, such as "service_like", once. */
    updateOnBoarding(step: string, extra?: object): boolean {
      const column = camelCase(step);
      const { onboarding } = UserRecord.user;
      if (onboarding[column] && column !== LATAM_PAYOUT) return false;
      void umsClient.post('/updateOnBoarding', { ...extra, column });
      onboarding[column] = now();
      return true;
    }

    /** Offered to features. */
    async getAbTest(test: string): Promise<boolean | undefined> {
      if (this.abtests[test]) return true;
      const request = v1Client.get<TestVariant[]>(withQuery('users/abtest/get', { test }));
      return this.trackRequest(`abtests.${test}`, request, (variants) => {
        // `updateAbTest` may have set a newer variant meanwhile.
        this.abtests[test] ??= Object.values(variants)[0]?.variant;
      });
    }

    /** Offered to features. */
    updateAbTest(assignment: TestVariant): Promise<boolean | undefined> {
      return this.trackChange(v1Client.post('users/abtest/update', assignment), () => {
        this.abtests[assignment.test] = assignment.variant;
      });
    }

    async saveInterests(tags: string[]): Promise<boolean> {
      return !isError(await umsClient.post('/setServicesLikes', tags));
    }

    /** Sets the time at which all tutorials were completed, or null if they weren't. Only on this device. */
    setTutorial(value: string | null) {
      const tutorialTimes = Object.fromEntries(tutorials.map((column) => [column, value]));
      UserRecord.user.onboarding = { ...UserRecord.user.onboarding, ...tutorialTimes };
    }

    hideTutorial() {
      this.setTutorial(now());
    }

    forceTutorial(isForced: boolean) {
      if (isForced) this.setTutorial(null);
    }

    /** Whether a Latin American payout is being processed, which takes three days. */
    get hasSentLatamRequest(): boolean {
      const time = UserRecord.user.onboarding[LATAM_PAYOUT];
      // The service returns a date, the app stores milliseconds.
      const requestedAt = time ? Number(time) || Date.parse(time) : 0;
      return Date.now() - requestedAt < LATAM_PAYOUT_WAIT;
    }
  },
);
