import { changeShared } from '@/device/sharedRecord';
import { tabChannel } from '@/device/tabChannel';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { moneyMoved } from '../moneyMoved';
import { session, userOf } from '../session';
import type { Movement } from './Movement';

type Movements = readonly Movement[];

/** Hears of each change that another tab makes. */
export const otherTabs = tabChannel('mivelo-money');

export const isOnItsWay = ({ stage }: Movement) => stage !== 'waiting';

/** Of several for the same, one is on its way at most. */
export const isForSame = (one: Movement, other: Movement) =>
  one.user === other.user && one.kind === other.kind && one.matter === other.matter;

/** The movements that have begun and not ended: one record for all tabs, which outlives every page. */
export const MovementRecord = createStore(
  class MovementRecord extends SimpleStore {
    static override readonly byReference = ['all'];

    /** Those of whoever is signed in, as this tab has read them last. */
    all!: Movements;

    override factory() {
      this.all = [];
    }

    /** Takes over what other tabs have changed. */
    read(): Promise<void> {
      return this.change((all) => all);
    }

    note(id: string, news: Partial<Movement>): Promise<void> {
      return this.change((all) => all.map((one) => (one.id === id ? { ...one, ...news } : one)));
    }

    /** Gives it as it was, or nothing where another tab has been faster. */
    async remove({ id }: Movement, isDone: boolean): Promise<Movement | undefined> {
      let removed: Movement | undefined;
      await this.change((all) => {
        const found = all.find((one) => one.id === id);
        removed = found;
        // What is paid can't be paid again: all that was tried for it is over.
        return found ? all.filter((one) => one !== found && !(isDone && isForSame(one, found))) : all;
      });
      return removed;
    }

    /** Changes what the tabs share. No other tab comes between. */
    async change(change: (all: Movements) => Movements): Promise<void> {
      let hasChanged = false;
      const shared = changeShared<Movements>('money-on-its-way', (now = []) => {
        const next = change(now);
        hasChanged = next !== now;
        return next;
      });
      await this.takeOver(shared, (all) => {
        const user = userOf(session.token);
        const own = all.filter((one) => one.user === user);
        if (JSON.stringify(own) === JSON.stringify(this.all)) return;
        const isAsBefore = (one: Movement) =>
          own.some(({ id, stage }) => id === one.id && stage === one.stage);
        const hasMoved = !this.all.every(isAsBefore);
        this.all = own;
        if (hasMoved) moneyMoved();
      });
      if (hasChanged) otherTabs.postMessage(null);
    }
  },
);
