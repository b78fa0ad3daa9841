import { tabStorage } from '@/device/tabStorage';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { session, subjectOf } from '@/services/session';
import { firstPlace } from './firstPlace';
import { NavigationStore } from './NavigationStore';
import { TrackingStore } from './TrackingStore';

/** Under these names the tab keeps the place that was asked for, whose it is, and what it means to a new user. */
const WANTED = 'wantedPlace';
const WANTED_BY = 'wantedBy';
const WELCOME = 'wantedWelcome';

/** What a new user gets: the welcome before the place that was asked for, that place alone, or the welcome alone. */
const welcomes = ['first', 'skipped', 'only'] as const;
type Welcome = (typeof welcomes)[number];

/** The page from which `NavigationStore` lets nobody go. */
const MANDATORY = '/complete-sign-up';

/**
 * Says where a person lands, after a start as after signing in: where something has to be done first, then at the pages
 * that are shown once before all others, then at the place that was asked for, else at the first screen. Whoever has
 * something to show says so here in time. Once a screen stands nobody is moved any more.
 */
export const LandingStore = createStore(
  class LandingStore extends SimpleStore {
    static override readonly byReference = ['question'];

    /** Pages that come before the place that was asked for. */
    private stops!: string[];
    /** The first screen stands: nobody is led elsewhere any more. */
    hasLanded!: boolean;
    /** What may still bring a page that comes first. */
    private question: object | undefined;
    /** Where the last session ended. Nobody has asked for this place since. */
    private leftAt: string | undefined;
    /** Whose session ran out, so that the place it ended at is kept for nobody else. */
    private owner: string | undefined;
    private welcomeOfPlace!: Welcome;

    override factory() {
      this.stops = [];
      this.hasLanded = false;
      this.question = undefined;
      this.welcomeOfPlace = 'first';
    }

    override reset() {
      super.reset();
      this.keep('');
      this.leftAt = NavigationStore.route;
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

    /** Shows a page once before the place that was asked for, unless that is too late. */
    showFirst(path: string) {
      if (!this.hasLanded) this.stops.push(path);
    }

    /** The page at which a signed-in user has to be now. */
    get stop(): string | undefined {
      return NavigationStore.isBlocked ? MANDATORY : this.stops[0];
    }

    /** Whoever signs up now comes for a group: it is all the welcome they need. */
    get skipsWelcome(): boolean {
      return this.welcomeOfPlace === 'skipped';
    }

    /** The welcome has been skipped, or couldn't be. */
    endSkipping() {
      this.welcomeOfPlace = 'first';
      this.keep();
    }

    /** The person turns out to be new here. */
    beginWelcome() {
      if (this.welcomeOfPlace === 'only') this.forget();
    }

    /**
     * Keeps the address from which somebody is led away, to come back to it after signing in or up, also when the page is
     * loaded anew or left for a provider's.
     */
    remember(address: string, welcome: Welcome = 'first') {
      const isLeft = this.leftAt === address.split(/[?#]/)[0];
      this.leftAt = undefined;
      if (!isLeft && NavigationStore.canSetFrom(address)) {
        const { from } = NavigationStore;
        // Another place is asked for by whoever is here now.
        if (NavigationStore.setFrom(address) !== from) this.owner = undefined;
        this.welcomeOfPlace = welcome;
      }
      this.keep();
      void TrackingStore.keep('from', NavigationStore.from || null);
    }

    private keep(from = NavigationStore.from) {
      const notes = { [WANTED]: from, [WANTED_BY]: this.owner, [WELCOME]: this.welcomeOfPlace };
      for (const [name, note] of Object.entries(notes)) {
        if (from && note) tabStorage.set(name, note);
        else tabStorage.remove(name);
      }
    }

    /** The page was loaded anew, or came back from a provider, at an address where people sign in. */
    restore() {
      if (NavigationStore.from) return;
      NavigationStore.setFrom(tabStorage.get(WANTED));
      this.owner = tabStorage.get(WANTED_BY) ?? undefined;
      const welcome = tabStorage.get(WELCOME);
      this.welcomeOfPlace = welcomes.find((one) => one === welcome) ?? 'first';
    }

    /** A page of the app stands before a signed-in user. */
    arrive(path: string) {
      if (path === this.stop) this.stops = this.stops.filter((stop) => stop !== path);
      else if (NavigationStore.canSetFrom(path)) this.hasLanded = true;
    }

    /** A signed-in user goes to a page of the app, which may take its time. Whoever has moved on is left alone. */
    moveOn(path: string) {
      if (path !== this.stop && NavigationStore.canSetFrom(path)) this.forget();
    }

    private forget() {
      NavigationStore.setFrom();
      this.welcomeOfPlace = 'first';
      this.keep();
    }

    /** Leads on from an address that shows nothing to a signed-in user, unless they have left it already. */
    goOn(path: string) {
      if (NavigationStore.stripTrailingSlash(path) !== NavigationStore.route) return;
      this.leaveToOwner(session.token);
      if (!NavigationStore.gotoFrom('')) NavigationStore.topTab(firstPlace());
    }

    /** Has the user of a session that runs out go on where it ended, after signing in again. To be called once it has. */
    interrupt(): () => void {
      const { pathname = '', search = '' } = NavigationStore.navigator?.location ?? {};
      const place = NavigationStore.from || pathname + search;
      const owner = this.hasLanded ? subjectOf(session.token) : undefined;
      return () => {
        this.leftAt = undefined;
        this.remember(place);
        this.owner = owner;
        this.keep();
      };
    }

    /** The place at which somebody's session ended is no place for the next person. */
    private leaveToOwner(token: string) {
      if (this.owner && this.owner !== subjectOf(token)) this.forget();
      this.owner = undefined;
    }

    /** Somebody signs in. */
    welcome(token: string) {
      this.leaveToOwner(token);
      NavigationStore.root('auth');
    }
  },
);
