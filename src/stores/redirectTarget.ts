import { observable, runInAction } from 'mobx';
import { isNative } from '@/device/platform';
import { tabSecret } from '@/device/tabSecret';
import { visitStorage } from '@/device/visitStorage';
import { withTimeout } from '@/lib/withTimeout';
import type { PostInvitation } from './attribution/AttributionRecord';

/** Where somebody wants to go, from the link until they are there. */
interface RedirectTarget {
  /** A path of the app. Empty where an invitation names no group. */
  address: string;
  /** What lets them into the group there. */
  invitation?: PostInvitation | undefined;
  /** Whose session ended there: nobody else is led to it. */
  owner?: string | undefined;
  /** What a new user gets instead of the welcome and then the place: that place alone, or the welcome alone. */
  welcome?: 'skipped' | 'only' | undefined;
}

const KEY = 'wantedPlace';
const DAY_MS = 86_400_000;

/** How long the start waits for the invitation. */
const PATIENCE_MS = 1000;

/** Whoever has its token is let into the group. */
const secret = tabSecret<PostInvitation>('invitation', visitStorage);

const wanted = observable.box<RedirectTarget | undefined>(undefined, { deep: false });
const hold = (place: RedirectTarget | undefined) => runInAction(() => wanted.set(place));

function store({ invitation, ...place }: RedirectTarget): void {
  // A phone would still know it weeks later.
  const until = isNative() ? Date.now() + DAY_MS : undefined;
  visitStorage.set(KEY, JSON.stringify({ ...place, until }));
}

function read(): RedirectTarget | undefined {
  try {
    const { until, ...place } = JSON.parse(visitStorage.get(KEY) ?? '{}');
    return typeof place.address === 'string' && !(until < Date.now()) ? place : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The one record of the place that somebody wants. It outlasts whatever comes in between: a reload, an app that the phone has
 * ended, the log-in, an offer. `LandingStore` says when it ends.
 */
export const redirectTarget = {
  get now(): RedirectTarget | undefined {
    return wanted.get();
  },

  /** Whether it is the page of this path, whatever else its address says. */
  isAt: (path: string): boolean => wanted.get()?.address.split(/[?#]/)[0] === path,

  set(place: RedirectTarget): void {
    const { invitation } = place;
    if (invitation !== wanted.get()?.invitation)
      void (invitation ? secret.keep(invitation) : secret.forget());
    hold(place);
    store(place);
  },

  /** What else is known of the place that is wanted, if one is. */
  change(changes: Partial<RedirectTarget>): void {
    const place = wanted.get();
    if (place) redirectTarget.set({ ...place, ...changes });
  },

  forget(): void {
    hold(undefined);
    visitStorage.remove(KEY);
    void secret.forget();
  },

  /** To be called once the page has been loaded. Settles in any case. */
  async restore(): Promise<void> {
    const place = read();
    if (!place) return redirectTarget.forget();
    hold({ ...place, invitation: await withTimeout(secret.read(), PATIENCE_MS) });
  },
};
