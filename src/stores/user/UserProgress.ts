import { withQuery } from '@/lib/address';
import { camelCase } from '@/lib/keyCase';
import { isError } from '@/services/AppError';
import { umsClient, v1Client } from '@/services/clients';
import { recordFunnelStep } from '@/services/funnel';
import type { UserOnboarding } from './SignedInUser';
import { UserFigures } from './UserFigures';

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

/** Holds when the user last asked for a payout, so it is no tutorial: each request counts, and none hides it. */
const LATAM_PAYOUT = 'latamPayout';
const LATAM_PAYOUT_WAIT = 72 * 60 * 60 * 1000;

/** Accounts older than the tutorials know the app already. */
const FIRST_ID_WITH_TUTORIALS = 200_000;

interface TestVariant {
  test: string;
  variant: string;
}

const now = (): string => String(Date.now());

/** How far the user has come: welcome steps, tutorials, funnel steps, and the variants of tests that the user sees. */
export class UserProgress extends UserFigures {
  abtests!: Record<string, string | undefined>;
  /** Set when the welcome steps end, for the first screen after them. */
  fromOnboarding!: boolean;

  override factory() {
    super.factory();
    this.abtests = {};
    this.fromOnboarding = false;
  }

  getOnboarding(): Promise<boolean> {
    const answer = umsClient.get<UserOnboarding>('getUserOnboarding');
    return this.receive(answer, (onboarding) => {
      if (!isError(onboarding)) this.user.onboarding = { ...onboarding };
      const wantsTutorials = !isError(onboarding) && (this.user.id ?? 0) >= FIRST_ID_WITH_TUTORIALS;
      if (!wantsTutorials) this.hideTutorial();
      return wantsTutorials;
    });
  }

  /** Reports a passed step, such as "service_like", once. */
  updateOnBoarding(step: string, extra?: object): boolean {
    const column = camelCase(step);
    if (this.user.onboarding[column] && column !== LATAM_PAYOUT) return false;
    void umsClient.post('/updateOnBoarding', { ...extra, column });
    this.user.onboarding[column] = now();
    return true;
  }

  updateFunnel(step: string): Promise<boolean> {
    return recordFunnelStep(step);
  }

  async getAbTest(test: string): Promise<boolean> {
    if (this.abtests[test]) return true;
    const answer = v1Client.get<TestVariant[]>(withQuery('users/abtest/get', { test }));
    return this.receive(answer, (variants) => {
      if (isError(variants)) return false;
      // An assignment made meanwhile is the newer one.
      this.abtests[test] ??= Object.values(variants)[0]?.variant;
      return true;
    });
  }

  updateAbTest(assignment: TestVariant): Promise<boolean> {
    return this.receive(v1Client.post('users/abtest/update', assignment), (reply) => {
      if (isError(reply)) return false;
      this.abtests[assignment.test] = assignment.variant;
      return true;
    });
  }

  /** Keeps the tags of the services that the user likes. */
  async saveInterests(tags: string[]): Promise<boolean> {
    return !isError(await umsClient.post('/setServicesLikes', tags));
  }

  /** Marks all tutorials on this device: as passed at a time, or with null as still to come. */
  setTutorial(value: string | null) {
    const marks = Object.fromEntries(tutorials.map((column) => [column, value]));
    this.user.onboarding = { ...this.user.onboarding, ...marks };
  }

  hideTutorial() {
    this.setTutorial(now());
  }

  forceTutorial(isForced: boolean) {
    if (isForced) this.setTutorial(null);
  }

  /** A Latin-American payout that was asked for in the last three days is still being worked on. */
  get hasSentLatamRequest(): boolean {
    const time = this.user.onboarding[LATAM_PAYOUT];
    // The service sends a date, the app itself notes milliseconds.
    const requestedAt = time ? Number(time) || Date.parse(time) : 0;
    return Date.now() - requestedAt < LATAM_PAYOUT_WAIT;
  }
}
