import { when } from 'mobx';
import type { Location } from 'react-router';
import { findEntryBefore, stepsBackTo, stepsToFirst } from '@/device/historyEntries';
import { updateMutedPage } from '@/device/promptQueue';
import { ownPath } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { parseUrl } from '@/lib/parseUrl';
import { SessionRecorder } from '@/services/recorder/SessionRecorder';
import { RouteId } from './AppEnums';
import { placeOf } from './attribution/linkParameters';
import { HeaderStore } from './HeaderStore';
import { homeRoute } from './homeRoute';
import { linkSecrets } from './linkSecrets';
import { canReturnTo, shortcutFrom } from './pages';
import { redirectTarget } from './redirectTarget';

/** What the store needs of the router that shows the screens. */
export interface RouterHandle {
  readonly location: Location;
  push(address: string): void;
  replace(address: string): void;
  goBack(steps?: number): void;
}

type Callback = () => unknown;

/** No browser takes longer to go back over its pages. */
const LONGEST_MOVE_MS = 500;

const stripTrailingSlash = (path: string): string => path.replace(/\/$/, '');

/** The path to return to after signing in; nothing when it can't be one. */
function returnPath(path: string): string | undefined {
  const address = stripTrailingSlash(placeOf(ownPath(path) ?? ''));
  const [pathname = ''] = address.split(/[?#]/);
  // The second only leads on.
  return pathname && pathname !== '/trigger-redirect' && canReturnTo(pathname) ? address : undefined;
}

/** How screens and stores move through the app. It keeps its own list of visited addresses beside the router's. */
export const NavigationStore = createStore(
  class NavigationStore extends BaseStore {
    static override readonly byReference = ['navigator', 'callbacks', 'params'];

    /** While true, the user has to finish the page that is open. */
    blocked!: boolean;
    /** What to clean up when the user goes back from a route. */
    callbacks!: Record<string, Callback>;
    history!: string[];
    /** What the screen before handed over. */
    params!: Record<string, unknown>;
    route!: string;
    /** Not among the defaults: the router outlives a sign-out. */
    navigator: RouterHandle | undefined;

    override factory() {
      this.blocked = false;
      this.callbacks = {};
      this.history = [];
      this.params = {};
      this.route = RouteId.HOME;
    }

    override reset() {
      super.reset();
      this.init();
    }

    /** Follows the router to the address that it shows now. */
    init() {
      if (!this.navigator) return;
      this.route = this.stripTrailingSlash(this.navigator.location.pathname);
      updateMutedPage();
      HeaderStore.follow(this.route);
      SessionRecorder.route(this.route);
    }

    get isBlocked(): boolean {
      return this.blocked;
    }

    /** The address that is wanted, to open it as soon as nothing comes before it. */
    get from(): string | undefined {
      return redirectTarget.now?.address;
    }

    get isFromPresent(): boolean {
      return !this.blocked && !!this.from;
    }

    /** Opens a screen on top of the current one. */
    stack(path: string, params?: Record<string, unknown>, runCallbacks = false): boolean {
      const address = this.blocked ? undefined : this.resolve(path);
      if (!address) return false;
      if (params && Object.keys(params).length > 0) this.params = params;
      this.history.push(address);
      this.navigator?.push(address);
      if (runCallbacks) this.runCallbacks();
      return true;
    }

    /** Offered to features: starts the list of visited addresses anew with one of the main places. */
    bottomTab(path: string) {
      this.history = [];
      this.topTab(path);
      this.runCallbacks();
    }

    /** Changes the tab of the current screen. */
    topTab(path: string): boolean {
      const address = this.resolve(path);
      if (!address) return false;
      this.history.splice(-1, 1, address);
      this.navigator?.replace(address);
      return true;
    }

    /**
     * Ends a way through pages that lie below another one: back to that, so that one more step leads to where the user was
     * before. Whoever came another way finds it in place of the last page.
     */
    returnTo(path: string) {
      const steps = stepsBackTo(path);
      if (!steps) {
        this.topTab(path);
        return;
      }
      this.history = [...this.history.slice(0, -steps - 1), path];
      this.navigator?.goBack(steps);
    }

    /** One step back from the open page leads home from now on, whatever way the user has come. */
    putHomeBelow() {
      const { route } = this;
      const home = homeRoute();
      this.history = [home, route];
      if (findEntryBefore((path) => path.endsWith(route)).path?.endsWith(home)) return;
      this.navigator?.replace(home);
      this.navigator?.push(route);
    }

    back(): false | undefined {
      const left = this.history.at(-1);
      if (this.blocked || left === undefined || this.history.length < 2) return false;
      this.callbacks[left]?.();
      this.history.pop();
      this.navigator?.goBack();
      return undefined;
    }

    /** Replaces the current screen, by a target or by the current route without one of its parts. */
    redirect(target?: string, strip?: string): boolean {
      const path = strip ? this.route.replace(strip, '') : target;
      if (this.blocked || this.history.length === 0 || !path) return false;
      return this.topTab(path);
    }

    /** Sets what lies under the next screen. The current one stays. */
    root(kind: 'boot' | 'auth') {
      this.history = [kind === 'auth' ? homeRoute() : '/login'];
    }

    /** Nothing of before is open any more: the way back leads out of the app. What guests have come for stays. */
    async startOver(): Promise<void> {
      const { navigator } = this;
      const { pathname = '', search = '' } = navigator?.location ?? {};
      const steps = stepsToFirst();
      if (steps > 0) {
        navigator?.goBack(steps);
        // The router has another handle for each page.
        await when(() => this.navigator !== navigator, { timeout: LONGEST_MOVE_MS }).catch(console.warn);
      }
      this.navigator?.replace(this.canSetFrom(pathname) ? '/' : pathname + search);
    }

    runCallbacks() {
      for (const callback of Object.values(this.callbacks)) callback();
    }

    block() {
      this.blocked = true;
    }

    unblock() {
      this.blocked = false;
    }

    stripTrailingSlash(path = ''): string {
      return stripTrailingSlash(path);
    }

    canSetFrom(path = ''): boolean {
      return returnPath(path) !== undefined;
    }

    /** Remembers where somebody wants to go; a path that can't be returned to clears it. */
    setFrom(path?: string | null): string | undefined {
      const address = returnPath(path ?? '');
      if (!address) redirectTarget.forget();
      // What is known of the place stays with it.
      else if (address !== this.from) redirectTarget.set({ address });
      return address;
    }

    /**
     * Goes where somebody wants to go, which holds until they are there. The current query goes along, unless another is
     * given.
     */
    gotoFrom(query = this.navigator?.location.search ?? ''): boolean {
      if (this.blocked || !this.from || this.from === this.route) return false;
      const home = homeRoute();
      // Phones tell their home by its last slash: the way back ends there.
      const place = this.from === stripTrailingSlash(home) ? home : this.from;
      const target = new URL(place, window.location.origin);
      target.search = [target.search, query]
        .map((part) => part.slice(1))
        .filter(Boolean)
        .join('&');
      this.history = [];
      return this.stack(target.href.slice(target.origin.length));
    }

    /** The address to show for a place, which may be named from the current one, such as "contacts". */
    private resolve(path: string): string | undefined {
      const here = new URL(this.navigator?.location.pathname ?? this.route, window.location.origin);
      const url = parseUrl(path, here);
      const place = url?.origin === here.origin ? ownPath(url.href.slice(url.origin.length)) : undefined;
      return place && linkSecrets.hide(shortcutFrom(place));
    }
  },
);
