import { changeShared } from '@/device/sharedRecord';
import { holdWhile, inTurn, whenReleased } from '@/device/tabLock';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { latestOnly } from '@/lib/latestOnly';
import { sleep } from '@/lib/sleep';
import { failureKind, toResult } from '../AppError';
import { session, userOf } from '../session';
import type { Movement, MovementKind, MovementWay, MovementWays, Standing } from './Movement';

const RECORD = 'money-on-its-way';
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 15_000;

type Terms<Details> = Pick<Movement<Details>, 'matter' | 'amount' | 'means' | 'details'>;

const otherTabs = new BroadcastChannel('mivelo-money');

let ways: MovementWays = {};

/** Pressed in this page, and not handed to the service since. */
const toSend = new Set<string>();
/** Pressed in this page, which can still have the bank ask. */
const pressed = new Set<string>();
const followed = new Map<string, Promise<Standing>>();
/** Those that this page has asked about. */
const asked = new Set<string>();

const termsOf = ({ amount, means }: Pick<Movement, 'amount' | 'means'>) =>
  [amount.value.toFixed(2), amount.currency, means].join();

/** The tab that somebody looks at asks, so that it is the one to tell. */
const whenLookedAt = () =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (document.visibilityState === 'hidden') return;
      document.removeEventListener('visibilitychange', look);
      resolve();
    };
    document.addEventListener('visibilitychange', look);
    look();
  });

/**
 * The user's money on its way: one record for all tabs, which outlives every page. Whatever is open, the app asks on until
 * the service has said how a movement ended, and tells it once. Meanwhile no other one for the same matter can begin.
 */
export const Movements = createStore(
  class Movements extends SimpleStore {
    static override readonly byReference = ['all'];

    /** Those of whoever is signed in. */
    all!: readonly Movement[];

    override factory() {
      this.all = [];
      // Whoever signs in next, be it the same person, has pressed nothing yet.
      for (const known of [toSend, pressed, followed, asked]) known.clear();
    }

    /** What is on its way. One that waits for a press is not. */
    find(kind: MovementKind, matter?: string): Movement | undefined {
      return this.all.find(
        (one) => one.kind === kind && !one.waits && (matter === undefined || one.matter === matter),
      );
    }

    /**
     * For a press: begins a movement, and gives how it stands once that is known. One for the same matter that is on its way
     * is followed instead. One that waits goes on under its id, unless another sum or other means are agreed by now. Gives
     * nothing where another tab has told the end, or somebody else is signed in.
     *
     * `isAgreed` asks, unless one is on its way, whether what the button says still holds. Otherwise nothing begins, nor
     * without an answer, which is raised. Meanwhile no other tab begins one of the kind, so none can end unseen.
     */
    async start<Details>(
      way: MovementWay<Details>,
      terms: Terms<Details>,
      isAgreed?: () => Promise<boolean>,
    ): Promise<Standing> {
      const id = await inTurn(`${RECORD} ${way.kind}`, async () => {
        await this.change((all) => all);
        const isNew = !this.find(way.kind, terms.matter);
        return isNew && isAgreed && !(await isAgreed()) ? undefined : this.begin(way, terms);
      });
      return id === undefined ? undefined : this.follow(id, way as MovementWay);
    }

    private async begin<Details>(way: MovementWay<Details>, terms: Terms<Details>): Promise<string> {
      const user = userOf(session.token);
      const wanted: Movement<Details> = { ...terms, kind: way.kind, id: way.drawId(), user };
      let { id } = wanted;
      await this.change((all) => {
        const known = all.find(
          (one) => one.user === user && one.kind === way.kind && one.matter === terms.matter,
        );
        if (known && !known.waits) {
          id = known.id;
          return all;
        }
        const goesOn = known && termsOf(known) === termsOf(wanted);
        id = goesOn ? known.id : wanted.id;
        const begun = goesOn ? { ...wanted, id, ...(known.name && { name: known.name }) } : wanted;
        return [...all.filter((one) => one !== known), begun];
      });
      const own = this.all.find((one) => one.id === id);
      if (own && termsOf(own) === termsOf(wanted)) {
        toSend.add(id);
        pressed.add(id);
      }
      return id;
    }

    /** For one of which the service tells, begun on another device perhaps: it is followed and told like those from here. */
    async takeUp<Details>(
      way: MovementWay<Details>,
      found: Omit<Terms<Details>, 'means'>,
    ): Promise<Standing> {
      const user = userOf(session.token);
      // Nothing that is agreed here has no means: nobody sends it a second time.
      const wanted: Movement<Details> = { ...found, means: '', kind: way.kind, id: way.drawId(), user };
      let { id } = wanted;
      await this.change((all) => {
        const known = all.find(
          (one) => one.user === user && one.kind === way.kind && one.matter === found.matter,
        );
        id = known?.id ?? wanted.id;
        if (!known) return [...all, wanted];
        const { waits, ...goingOn } = known;
        return waits ? all.map((one) => (one === known ? goingOn : one)) : all;
      });
      return this.follow(id, way as MovementWay);
    }

    /**
     * Goes on with what was begun before the page was loaded, or in another tab. False when the code for that didn't come.
     */
    async resume(): Promise<boolean> {
      let isFollowed = true;
      await this.change((all) => all);
      for (const { id, kind, waits } of this.all) {
        // What waits for a press may have arrived all the same: each page finds that out once.
        if (followed.has(id) || (waits && asked.has(id))) continue;
        try {
          const way = await ways[kind]?.();
          asked.add(id);
          if (way) void this.follow(id, way as MovementWay);
        } catch (failure) {
          console.warn('Money on its way is not followed yet', failure);
          isFollowed = false;
        }
      }
      return isFollowed;
    }

    private follow(id: string, way: MovementWay): Promise<Standing> {
      const known = followed.get(id);
      if (known) return known;
      const following = this.askOn(id, way).finally(() => {
        if (followed.get(id) !== following) return;
        followed.delete(id);
        toSend.delete(id);
        pressed.delete(id);
      });
      followed.set(id, following);
      return following;
    }

    private async askOn(id: string, way: MovementWay): Promise<Standing> {
      const isSamePerson = latestOnly().start();
      for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(1.2 * pause, LONGEST_PAUSE_MS)) {
        // Another tab may be sending it, or have heard of its end.
        await whenReleased(id);
        await this.change((all) => all);
        const movement = this.all.find((one) => one.id === id);
        if (!movement || !isSamePerson()) return undefined;
        const standing = await this.standingOf(movement, way);
        if (!isSamePerson()) return undefined;
        // Who has pressed again meanwhile has it sent.
        if (standing === 'waits' && toSend.has(id)) continue;
        if (standing === 'waits') {
          if (!movement.waits) await this.note(id, { waits: true });
          return standing;
        }
        if (standing) {
          const ended = await this.end(id);
          if (ended) way.tell(ended, standing);
          return standing;
        }
        await sleep(pause);
        await whenLookedAt();
      }
    }

    private async standingOf(movement: Movement, way: MovementWay): Promise<Standing> {
      const { id, name } = movement;
      const isPressed = toSend.delete(id);
      if (name || !(way.isRepeated || isPressed)) return this.look(movement, way);
      const sending = way.send(movement);
      holdWhile(
        id,
        sending.catch(() => undefined),
      );
      const [failure, given] = await toResult(sending);
      if (given) {
        await this.note(id, { name: given });
        return this.look({ ...movement, name: given }, way);
      }
      if (failureKind(failure) === 'refused') return { isDone: false, reason: failure };
      return way.isRepeated ? undefined : this.look(movement, way);
    }

    private async look(movement: Movement, way: MovementWay): Promise<Standing> {
      const [failure, standing] = await toResult(way.ask(movement, pressed.has(movement.id)));
      if (failure) console.warn('Nobody knows how a movement of money stands', failure);
      return standing;
    }

    private note(id: string, news: Partial<Movement>) {
      return this.change((all) => all.map((one) => (one.id === id ? { ...one, ...news } : one)));
    }

    /** Gives it as it was in the end, unless another tab has ended it. */
    private async end(id: string): Promise<Movement | undefined> {
      let ended: Movement | undefined;
      await this.change((all) => {
        ended = all.find((one) => one.id === id);
        return all.filter((one) => one !== ended);
      });
      return ended;
    }

    /** Changes what the tabs share, and takes over what they have changed. */
    private async change(change: (all: readonly Movement[]) => readonly Movement[]): Promise<void> {
      let hasChanged = false;
      const shared = changeShared<readonly Movement[]>(RECORD, (now = []) => {
        const next = change(now);
        hasChanged = next !== now;
        return next;
      });
      await this.takeOver(shared, (all) => {
        const user = userOf(session.token);
        const own = all.filter((one) => one.user === user);
        if (JSON.stringify(own) !== JSON.stringify(this.all)) this.all = own;
      });
      if (hasChanged) otherTabs.postMessage(null);
    }
  },
);

otherTabs.onmessage = () => void Movements.resume();

/** The app tells once how each kind is followed where no page that began it is open. */
export function setMovementWays(given: MovementWays): void {
  ways = given;
}

/** For a press in a micro-frontend, which can't reach what tells an end elsewhere. */
export async function wayOf(kind: MovementKind): Promise<MovementWay> {
  const way = await ways[kind]?.();
  if (!way) throw new Error(`Nobody follows a movement of the kind ${kind}`);
  return way as MovementWay;
}
