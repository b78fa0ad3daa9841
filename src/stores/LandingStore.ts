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

/** The page from which `NavigationStore` lets nobody go. */
const MANDATORY = '/complete-sign-up';

/** Whether people are still on their way there, wherever they want to go. */
function leadsOn(address: string): boolean {
  const [path = ''] = address.split(/[?#]/);
  return !NavigationStore.canSetFrom(path) || Boolean(pageRowOf(path)?.leadsOn);
}

/**
 * Says where a person lands, after a start as after signing in: where something has to be done first, then at the pages
 * that are shown once before all others, then at the place that is wanted, else at the first screen. Whoever has something
 * to show says so here in time. Once a screen stands nobody is moved any more.
 *
 * The wish for a place ends in two ways only: the person is there, or has gone to another place.
 */
export const LandingStore = createStore(
  class LandingStore extends SimpleStore {
    static override readonly byReference = ['question'];

    /** Pages that come before the place that is wanted. */
    private stops!: string[];
    /** The first screen stands: nobody is led elsewhere any more. */
    hasLanded!: boolean;
    /** What may still bring a page that comes first. */
    private question: object | undefined;

    override factory() {
      this.stops = [];
      this.hasLanded = false;
      this.question = undefined;
    }

    get isUndecided(): boolean {
      return this.question !== undefined;
    }

    /** Holds the first screen back until it is clear whether another page comes first. */
    async decide(job: () => Promise<unknown>): Promise<void> {
      const question = {};
      this.question = question;
      await job().finally(() => {
        if (this.question === question) this.endQuestion();
      });
    }

    private endQuestion() {
      this.question = undefined;
    }

    /** Shows a page once before the place that is wanted, unless that is too late. */
    showFirst(path: string) {
      if (!this.hasLanded) this.stops.push(path);
    }

    /**
     * Shows a page before the first screen, or on top of it as soon as that is free: there people go on afterwards.
     * `isDue` is asked right before.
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
          this.remember(pathname + search);
          return NavigationStore.stack(path);
        },
      });
    }

    /** The page at which a signed-in user has to be now. */
    get stop(): string | undefined {
      return NavigationStore.isBlocked ? MANDATORY : this.stops[0];
    }

    /** Keeps the address from which somebody is led away, or which a link asks for, until they are there. */
    remember(address: string, welcome?: 'skipped' | 'only') {
      // A page on the way to another doesn't take that one's place.
      if (NavigationStore.canSetFrom(address) && !(NavigationStore.from && leadsOn(address))) {
        NavigationStore.setFrom(address);
        if (welcome) redirectTarget.change({ welcome });
      }
      void TrackingStore.keep('from', NavigationStore.from || null);
    }

    /** A friend's link leads to a group, and lets the person in. */
    invite(address: string, invitation: PostInvitation) {
      this.remember(address);
      if (redirectTarget.isAt(address)) redirectTarget.change({ invitation });
      else redirectTarget.set({ address: '', invitation });
    }

    /** Whoever signs up now comes for a group: it is all the welcome they need. */
    get skipsWelcome(): boolean {
      return redirectTarget.now?.welcome === 'skipped';
    }

    /** The welcome has been skipped, or couldn't be, or isn't to be. */
    endSkipping() {
      if (this.skipsWelcome) redirectTarget.change({ welcome: undefined });
    }

    /** The person turns out to be new here. */
    beginWelcome() {
      if (redirectTarget.now?.welcome === 'only') redirectTarget.forget();
    }

    /** A page of the app stands before a signed-in user. */
    arrive(path: string) {
      if (path === this.stop) this.stops = this.stops.filter((stop) => stop !== path);
      const isWanted = redirectTarget.isAt(NavigationStore.stripTrailingSlash(path));
      if (leadsOn(path) && !isWanted) return;
      this.hasLanded = true;
      // The group's page has it counted, and then opens once more.
      if (!isWanted || !redirectTarget.now?.invitation) redirectTarget.forget();
    }

    /** Leads on from an address that shows nothing to a signed-in user, unless they have left it already. */
    goOn(path: string) {
      // `NavigationStore.route` changes a render later.
      if (window.location.pathname.slice(settings.BASENAME.length) !== path) return;
      this.leaveToOwner(session.token);
      if (!NavigationStore.gotoFrom('')) NavigationStore.topTab(homeEntryRoute());
    }

    /** A session runs out: its user goes on where it ends, after signing in again. */
    interrupt() {
      const { pathname = '', search = '' } = NavigationStore.navigator?.location ?? {};
      if (redirectTarget.now || !NavigationStore.setFrom(pathname + search)) return;
      // Whoever has only opened the address wants it, whoever they are.
      if (this.hasLanded) redirectTarget.change({ owner: subjectOf(session.token) });
    }

    /** The place at which somebody's session ended is no place for the next person. */
    private leaveToOwner(token: string) {
      const { owner } = redirectTarget.now ?? {};
      if (owner && owner !== subjectOf(token)) redirectTarget.forget();
    }

    /** Somebody signs in. Who has an account may still have to pass the welcome: only an invitation spares them that. */
    welcome(token: string, isNew: boolean) {
      this.leaveToOwner(token);
      if (!isNew && !redirectTarget.now?.invitation) this.endSkipping();
      NavigationStore.root('auth');
    }
  },
);
