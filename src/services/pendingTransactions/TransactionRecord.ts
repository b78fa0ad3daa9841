import { updateSharedRecord } from '@/device/sharedRecord';
import { tabChannel } from '@/device/tabChannel';
import { createStore, SimpleStore } from '@/lib/BaseStore';
import { invalidateMoney } from '../invalidateMoney';
import { session, userOf } from '../session';
import type { PendingTransaction } from './PendingTransaction';

type Transactions = readonly PendingTransaction[];

/** Tells the other tabs to read the record again. */
export const otherTabs = tabChannel('mivelo-money');

export const isInProgress = ({ stage }: PendingTransaction) => stage !== 'waiting';

/** Whether two transactions are for the same item. Only one transaction per item can be in progress. */
export const isForSameItem = (transaction: PendingTransaction, other: PendingTransaction) =>
  transaction.user === other.user && transaction.kind === other.kind && transaction.matter === other.matter;

/** All pending transactions: one record in IndexedDB, shared by all tabs. */
export const TransactionRecord = createStore(
  class TransactionRecord extends SimpleStore {
    static override readonly byReference = ['all'];

    /** The signed-in user's transactions, as last read by this tab. */
    all!: Transactions;

    override factory() {
      this.all = [];
    }

    /** Loads the changes of other tabs. */
    read(): Promise<void> {
      return this.change((all) => all);
    }

    patch(id: string, changes: Partial<PendingTransaction>): Promise<void> {
      return this.change((all) => all.map((one) => (one.id === id ? { ...one, ...changes } : one)));
    }

    /** Returns the removed transaction, or undefined if another tab has already removed it. */
    async remove({ id }: PendingTransaction, isDone: boolean): Promise<PendingTransaction | undefined> {
      let removedTransaction: PendingTransaction | undefined;
      await this.change((all) => {
        const transaction = all.find((one) => one.id === id);
        removedTransaction = transaction;
        // Once an item is paid, earlier attempts to pay for it are obsolete.
        return transaction
          ? all.filter((one) => one !== transaction && !(isDone && isForSameItem(one, transaction)))
          : all;
      });
      return removedTransaction;
    }

    /** Changes the shared record atomically. */
    async change(change: (all: Transactions) => Transactions): Promise<void> {
      let hasChanged = false;
      const shared = updateSharedRecord<Transactions>('money-on-its-way', (storedTransactions = []) => {
        const newTransactions = change(storedTransactions);
        hasChanged = newTransactions !== storedTransactions;
        return newTransactions;
      });
      await this.trackChange(shared, (all) => {
        const user = userOf(session.token);
        const userTransactions = all.filter((one) => one.user === user);
        if (JSON.stringify(userTransactions) === JSON.stringify(this.all)) return;
        const isUnchanged = (one: PendingTransaction) =>
          userTransactions.some(({ id, stage }) => id === one.id && stage === one.stage);
        const hasProgressed = !this.all.every(isUnchanged);
        this.all = userTransactions;
        if (hasProgressed) invalidateMoney();
      });
      if (hasChanged) otherTabs.postMessage(null);
    }
  },
);
