import { queuePrompt } from '@/device/promptQueue';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { session, subjectOf } from '@/services/session';
import { settings } from '@/services/settings';
import type { PostInvitation } from './attribution/AttributionRecord';
import { homeEntryRoute } from './homeRoute';
import { NavigationStore } from './NavigationStore';
import { pageRowOf } from './pages';
import { redirectTarget } from './redirectTarget';
import { TrackingStore } from './TrackingStore';

/** Page on which `NavigationStore.block` keeps the user. */
const MANDATORY_PAGE = '/complete-sign-up';

/** Whether a page is only an intermediate step before the requested one. */
function isIntermediate(url: string): boolean {
  const [path = ''] = url.split(/[?#]/);
  return !NavigationStore.canSetFrom(path) || Boolean(pageRowOf(path)?.isIntermediate);
}

/**
 * Decides which page a signed-in user sees first: a mandatory page, then pages that are shown once, then the
 * requested page (`redirectTarget`), else the home page. Pages can be added until the first screen has
 * opened; after that the user isn't redirected any more.
 *
 * The requested page is forgotten once the user has opened it or any other page.
 */
export const LandingStore = createStore(
  class LandingStore extends SimpleStore {
    static override readonly byReference = ['decision'];

    /** Pages to show before the requested one. */
    private stops!: string[];
    /** Whether the first screen has opened. From then on the user isn't redirected any more. */
    hasLanded!: boolean;
    /** Identifies the latest `decide` call while it's running. */
    private decision: object | undefined;

    override factory() {
      this.stops = [];
      this.hasLanded = false;
      this.decision = undefined;
    }

    get isUndecided(): boolean {
      return this.decision !== undefined;
    }

    /** Delays the first screen until `job` has settled, because the job may add a page to show before it. */
    async decide(job: () => Promise<unknown>): Promise<void> {
      const decision = {};
      this.decision = decision;
      await job().finally(() => {
        if (this.decision === decision) this.endDecision();
      });
    }

    private endDecision() {
      this.decision = undefined;
    }

    /** Shows a page once before the requested one. No-op after the first screen has opened. */
    showFirst(path: string) {
      if (!this.hasLanded) this.stops.push(path);
    }

    /**
     * Shows a page before the first screen. If the first screen has already opened, opens the page on top of
     * the current one as soon as no prompt is open. Calls `isDue` right before showing the page, and skips
     * the page if the result is false.
     */
    async offer(path: string, isDue: () => Promise<boolean>): Promise<void> {
      if (this.isUndecided) {
        if (await isDue()) this.showFirst(path);
        return;
      }
      queuePrompt(path, {
        isDue: () => this.hasLanded,
        open: async () => {
          if (!(await isDue())) return false;
          const { pathname = '', search = '' } = NavigationStore.navigator?.location ?? {};
          this.setTarget(pathname + search);
          return NavigationStore.stack(path);
        },
      });
    }

    /** The page that a signed-in user has to see now, if any. */
    get stop(): string | undefined {
      return NavigationStore.isBlocked ? MANDATORY_PAGE : this.stops[0];
    }

    /**
     * Stores the page to open as soon as no other page comes first: the target of a link, or the page from
     * which the user was redirected.
     */
    setTarget(url: string, onboarding?: 'skipped' | 'only') {
      // An intermediate page doesn't replace the requested one.
      if (NavigationStore.canSetFrom(url) && !(NavigationStore.from && isIntermediate(url))) {
        NavigationStore.setFrom(url);
        if (onboarding) redirectTarget.change({ welcome: onboarding });
      }
      void TrackingStore.save('from', NavigationStore.from || null);
    }

    /** Stores a group invitation by link. `url` is empty if the link names no group. */
    invite(url: string, invitation: PostInvitation) {
      this.setTarget(url);
      // The session of another user may have expired on the group's page.
      if (redirectTarget.isAt(url)) redirectTarget.change({ invitation, owner: undefined });
      else redirectTarget.set({ address: '', invitation });
    }

    /** Whether a new user skips the onboarding, as they come to join a group. */
    get skipsOnboarding(): boolean {
      return redirectTarget.now?.welcome === 'skipped';
    }

    /** Called when the onboarding has been skipped, or when the user has to see it. */
    stopSkippingOnboarding() {
      if (this.skipsOnboarding) redirectTarget.change({ welcome: undefined });
    }

    onOnboardingStart() {
      if (redirectTarget.now?.welcome === 'only') redirectTarget.forget();
    }

    /** Called when a signed-in user has opened a page. */
    onPageOpened(path: string) {
      if (path === this.stop) this.stops = this.stops.filter((stop) => stop !== path);
      const isTarget = redirectTarget.isAt(NavigationStore.stripTrailingSlash(path));
      if (isIntermediate(path) && !isTarget) return;
      this.hasLanded = true;
      // Keeps the invitation on the group's page, which redirects to the page that redeems it.
      if (!isTarget || !redirectTarget.now?.invitation) redirectTarget.forget();
    }

    /**
     * Redirects from a page that shows nothing to signed-in users, such as the log-in. No-op if the user has
     * already left it.
     */
    redirectToTarget(path: string) {
      // `NavigationStore.route` is updated one render later.
      const current = window.location.pathname.slice(settings.BASENAME.length);
      const { stripTrailingSlash } = NavigationStore;
      if (stripTrailingSlash(current) !== stripTrailingSlash(path)) return;
      this.dropTargetOfOthers(session.token);
      // With a query, this page can be the requested one, and would open again and again.
      if (redirectTarget.isAt(path) || !NavigationStore.gotoFrom(''))
        NavigationStore.topTab(homeEntryRoute());
    }

    /** Called when a session expires. Stores the open page, to return to after the next sign-in. */
    onSessionExpired() {
      const { pathname = '', search = '' } = NavigationStore.navigator?.location ?? {};
      if (redirectTarget.now || !NavigationStore.setFrom(pathname + search)) return;
      // A page that was requested but not shown yet may be opened by any user.
      if (this.hasLanded) redirectTarget.change({ owner: subjectOf(session.token) });
    }

    /** Forgets the page on which the session of another user has expired. */
    private dropTargetOfOthers(token: string) {
      const { owner } = redirectTarget.now ?? {};
      if (owner && owner !== subjectOf(token)) redirectTarget.forget();
    }

    /**
     * Called at each sign-in. Existing users who haven't finished the onboarding can only skip it with an
     * invitation.
     */
    onSignIn(token: string, isNew: boolean) {
      this.dropTargetOfOthers(token);
      if (!isNew && !redirectTarget.now?.invitation) this.stopSkippingOnboarding();
      NavigationStore.root('auth');
    }
  },
);
