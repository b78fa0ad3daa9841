import { updateSharedRecord } from '@/device/sharedRecord';
import { tabChannel } from '@/device/tabChannel';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { invalidateMoney } from '../invalidateMoney';
import { session, userOf } from '../session';
import type { PendingTransaction } from './PendingTransaction';

type Movements = readonly PendingTransaction[];

/** Hears of each change that another tab makes. */
export const otherTabs = tabChannel('mivelo-money');

export const isInProgress = ({ stage }: PendingTransaction) => stage !== 'waiting';

/** Of several for the same, one is on its way at most. */
export const isForSameItem = (one: PendingTransaction, other: PendingTransaction) =>
  one.user === other.user && one.kind === other.kind && one.matter === other.matter;

/** The movements that have begun and not ended: one record for all tabs, which outlives every page. */
export const TransactionRecord = createStore(
  class TransactionRecord extends SimpleStore {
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

    note(id: string, news: Partial<PendingTransaction>): Promise<void> {
      return this.change((all) => all.map((one) => (one.id === id ? { ...one, ...news } : one)));
    }

    /** Gives it as it was, or nothing where another tab has been faster. */
    async remove({ id }: PendingTransaction, isDone: boolean): Promise<PendingTransaction | undefined> {
      let removed: PendingTransaction | undefined;
      await this.change((all) => {
        const found = all.find((one) => one.id === id);
        removed = found;
        // What is paid can't be paid again: all that was tried for it is over.
        return found ? all.filter((one) => one !== found && !(isDone && isForSameItem(one, found))) : all;
      });
      return removed;
    }

    /** Changes what the tabs share. No other tab comes between. */
    async change(change: (all: Movements) => Movements): Promise<void> {
      let hasChanged = false;
      const shared = updateSharedRecord<Movements>('money-on-its-way', (now = []) => {
        const next = change(now);
        hasChanged = next !== now;
        return next;
      });
      await this.trackChange(shared, (all) => {
        const user = userOf(session.token);
        const own = all.filter((one) => one.user === user);
        if (JSON.stringify(own) === JSON.stringify(this.all)) return;
        const isAsBefore = (one: PendingTransaction) =>
          own.some(({ id, stage }) => id === one.id && stage === one.stage);
        const hasMoved = !this.all.every(isAsBefore);
        this.all = own;
        if (hasMoved) invalidateMoney();
      });
      if (hasChanged) otherTabs.postMessage(null);
    }
  },
);
