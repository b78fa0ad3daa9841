import { changeShared } from '@/device/sharedRecord';
import { holdWhile, inTurn, whenReleased } from '@/device/tabLock';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { latestOnly } from '@/lib/latestOnly';
import { sleep } from '@/lib/sleep';
import { failureKind, toResult } from '../AppError';
import { session, userOf } from '../session';
import {
  type Ending,
  type FoundMovement,
  type Movement,
  type MovementKind,
  type MovementWay,
  type MovementWays,
  NOT_FOUND,
  type Standing,
} from './Movement';

const RECORD = 'money-on-its-way';
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 15_000;
const SHORTEST_QUIET_MS = 5000;
const LONGEST_QUIET_MS = 600_000;

/** Where an earlier press has failed, its money can't move any more, and the same press begins a new one. */
type Outcome = Standing | 'failed before';

type Terms<Details> = Pick<Movement<Details>, 'matter' | 'amount' | 'means' | 'details'>;

const otherTabs = new BroadcastChannel('mivelo-money');

let ways: MovementWays = {};

/** Pressed in this page, and not handed to the service since. */
const toSend = new Set<string>();
/** Pressed in this page, which can still have the bank ask. */
const pressed = new Set<string>();
/** Pressed before that as well: what the service says first is about the press before. */
const pressedBefore = new Set<string>();
const followed = new Map<string, Promise<Outcome>>();
const resuming = latestOnly();

const termsOf = ({ amount, means }: Pick<Movement, 'amount' | 'means'>) =>
  [amount.value.toFixed(2), amount.currency, means].join();

const isForSame = (one: Movement, other: Movement) =>
  one.user === other.user && one.kind === other.kind && one.matter === other.matter;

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
 * the service has said how a movement ended, and tells it once. While it is on its way no other one for the same can begin.
 */
export const Movements = createStore(
  class Movements extends SimpleStore {
    static override readonly byReference = ['all'];

    /** Those of whoever is signed in. */
    all!: readonly Movement[];

    override factory() {
      this.all = [];
      // Whoever signs in next, be it the same person, has pressed nothing yet.
      for (const known of [toSend, pressed, pressedBefore, followed]) known.clear();
    }

    /** What is on its way. One that waits for a press is not. */
    find(kind: MovementKind, matter?: string): Movement | undefined {
      return this.all.find(
        (one) => one.kind === kind && !one.waits && (matter === undefined || one.matter === matter),
      );
    }

    /**
     * For a press: begins a movement, and gives how it stands once that is known, or that only another press can help. One
     * for the same matter that is on its way is followed instead. One that waits goes on under its id if the terms are the
     * same; on others a new one begins beside it. Gives nothing where another tab has told the end, or somebody else is
     * signed in.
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
      if (id === undefined) return undefined;
      const outcome = await this.follow(id, way as MovementWay);
      return outcome === 'failed before' ? this.start(way, terms, isAgreed) : outcome;
    }

    private async begin<Details>(way: MovementWay<Details>, terms: Terms<Details>): Promise<string> {
      const wanted = this.draw(way, terms);
      const isSame = (one: Movement) => termsOf(one) === termsOf(wanted);
      let known: Movement | undefined;
      let begun: Movement = wanted;
      await this.change((all) => {
        const others = all.filter((one) => isForSame(one, wanted));
        known = others.find(({ waits }) => !waits) ?? others.find(isSame);
        begun = known && !known.waits ? known : { ...wanted, id: known?.id ?? wanted.id, name: known?.name };
        if (begun === known) return all;
        const rest = all.filter((one) => one !== known);
        return [...rest.map((one) => (others.includes(one) ? { ...one, hasSuccessor: true } : one)), begun];
      });
      const { id } = begun;
      if (!isSame(begun)) return id;
      toSend.add(id);
      pressed.add(id);
      if (known?.waits) pressedBefore.add(id);
      return id;
    }

    private draw<Details>(way: MovementWay<Details>, terms: Terms<Details>): Movement<Details> {
      const user = userOf(session.token);
      return { ...terms, kind: way.kind, id: way.drawId(), user, since: Date.now() };
    }

    /** For one of which the service tells, begun on another device perhaps: it is followed and told like those from here. */
    async takeUp<Details>(way: MovementWay<Details>, found: FoundMovement<Details>): Promise<Standing> {
      // Nothing that is agreed here has no means: nobody sends it a second time.
      const wanted = this.draw(way, { ...found, means: '' });
      let { id } = wanted;
      await this.change((all) => {
        const others = all.filter((one) => isForSame(one, wanted));
        const known = others.find(({ waits }) => !waits) ?? others.at(-1);
        id = known?.id ?? wanted.id;
        if (!known) return [...all, wanted];
        return known.waits ? all.map((one) => (one === known ? { ...one, waits: undefined } : one)) : all;
      });
      const outcome = await this.follow(id, way as MovementWay);
      return outcome === 'failed before' ? undefined : outcome;
    }

    /** For a page that offers to begin one: shows what another device has on its way. Raises without an answer. */
    async lookElsewhere(kind: MovementKind): Promise<true> {
      await this.change((all) => all);
      if (this.find(kind)) return true;
      const isSamePerson = latestOnly().start();
      const way = await wayOf(kind);
      const found = await way.findOpen?.();
      if (found && isSamePerson()) void this.takeUp(way, found);
      return true;
    }

    /**
     * Goes on with what was begun before the page was loaded, or in another tab, and with what may have arrived all the same.
     * False when the code for that didn't come.
     */
    async resume(): Promise<boolean> {
      let isFollowed = true;
      await this.change((all) => all);
      for (const { id, kind } of this.all) {
        if (followed.has(id)) continue;
        try {
          const way = await ways[kind]?.();
          if (way) void this.follow(id, way as MovementWay);
        } catch (failure) {
          console.warn('Money on its way is not followed yet', failure);
          isFollowed = false;
        }
      }
      return isFollowed;
    }

    /** Nobody waits in front of what waits: the older it is, the longer the pauses. */
    private async resumeLater() {
      const isNewest = resuming.start();
      const begun = this.all.flatMap(({ waits, since }) => (waits ? since : []));
      const age = Date.now() - Math.max(...begun);
      await sleep(Math.min(Math.max(age / 5, SHORTEST_QUIET_MS), LONGEST_QUIET_MS));
      await whenLookedAt();
      if (isNewest()) await this.resume();
    }

    private follow(id: string, way: MovementWay): Promise<Outcome> {
      const known = followed.get(id);
      if (known) return known;
      const following = this.askOn(id, way).finally(() => {
        if (followed.get(id) !== following) return;
        for (const mark of [followed, toSend, pressed, pressedBefore]) mark.delete(id);
      });
      followed.set(id, following);
      return following;
    }

    private async askOn(id: string, way: MovementWay): Promise<Outcome> {
      const isSamePerson = latestOnly().start();
      for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(1.2 * pause, LONGEST_PAUSE_MS)) {
        await whenLookedAt();
        // Another tab may be sending it, or have heard of its end.
        await whenReleased(id);
        await this.change((all) => all);
        const movement = this.all.find((one) => one.id === id);
        if (!movement || !isSamePerson()) return undefined;
        const outcome = await this.outcomeOf(movement, way);
        if (!isSamePerson()) return undefined;
        // Who has pressed again meanwhile has it sent.
        if (outcome === 'waits' && toSend.has(id)) continue;
        if (outcome === 'waits') {
          if (!movement.waits) await this.note(id, { waits: true });
          void this.resumeLater();
          return outcome;
        }
        if (outcome) return this.end(movement, outcome, way);
        if (movement.waits) await this.note(id, { waits: undefined });
        await sleep(pause);
      }
    }

    private async outcomeOf(movement: Movement, way: MovementWay): Promise<Outcome> {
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
        if (!pressedBefore.has(id)) await this.note(id, { name: given });
        return this.look({ ...movement, name: given }, way);
      }
      if (failureKind(failure) === 'refused') return { isDone: false, reason: failure };
      return way.isRepeated ? undefined : this.look(movement, way);
    }

    private async look(movement: Movement, way: MovementWay): Promise<Outcome> {
      const { id, name, waits, hasSuccessor } = movement;
      const canAskBank = pressed.has(id) && !pressedBefore.has(id);
      const [failure, answer] = await toResult(way.ask(movement, canAskBank));
      const isSilent = failure !== undefined && failureKind(failure) !== 'refused';
      const standing = failure ? NOT_FOUND : answer;
      const isRefused = !isSilent && typeof standing === 'object' && !standing.isDone;
      const isOld = pressedBefore.has(id);
      if (isOld && isRefused) return 'failed before';
      // Not known before now: no page is to lead to one that has failed.
      if (isOld && name) await this.note(id, { name });
      if (isSilent) {
        console.warn('Nobody knows how a movement of money stands', failure);
        return name && !waits ? undefined : 'waits';
      }
      pressedBefore.delete(id);
      // From here on it is about this press, which can have the bank ask.
      if (isOld && name && standing === 'waits') return this.look(movement, way);
      return hasSuccessor && !name && isRefused ? 'waits' : standing;
    }

    private note(id: string, news: Partial<Movement>) {
      return this.change((all) => all.map((one) => (one.id === id ? { ...one, ...news } : one)));
    }

    /** Tells it, unless another tab has done so. */
    private async end(
      movement: Movement,
      outcome: Ending | 'failed before',
      way: MovementWay,
    ): Promise<Outcome> {
      const { id } = movement;
      const isDone = outcome !== 'failed before' && outcome.isDone;
      let ended: Movement | undefined;
      await this.change((all) => {
        ended = all.find((one) => one.id === id);
        // What is paid can't be paid again: all that was tried for it is over.
        return ended ? all.filter((one) => one !== ended && !(isDone && isForSame(one, movement))) : all;
      });
      if (outcome === 'failed before') return outcome;
      const other =
        way.isTaken?.(outcome.reason) && this.all.find((one) => one.waits && isForSame(one, movement));
      if (other) {
        // So that one has arrived. Under its id the service says how it stands, and begins no other.
        toSend.add(other.id);
        pressedBefore.add(other.id);
        return this.follow(other.id, way);
      }
      // A page that has paid in vain says so, whatever another tab has told.
      if (ended || (pressed.has(id) && !isDone)) way.tell(ended ?? movement, outcome);
      return outcome;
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
