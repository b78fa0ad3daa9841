import { createStore, SimpleStore } from '@/lib/BaseStore';
import type { MoneyLike } from '@/lib/Money';
import { sleep } from '@/lib/sleep';
import { failureKind, toResult } from '@/services/AppError';
import { session, userOf } from '@/services/session';
import { makeStale } from '@/services/sharedData';
import { WalletStore } from '@/stores/money/WalletStore';
import { FinancialApi } from './FinancialApi';

const PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/** Pauses; gives whether the same user is still signed in after it. */
async function pauseAs(user: string | undefined, ms: number): Promise<boolean> {
  await sleep(ms);
  return userOf(session.token) === user;
}

/**
 * The order may have arrived although its answer hasn't: its id keeps the repetition from paying twice. Gives nothing when
 * the user has left meanwhile.
 */
async function start(amount: MoneyLike, user: string | undefined): Promise<string | undefined> {
  for (let pause = PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    try {
      return await FinancialApi.startPayout(amount);
    } catch (failure) {
      // Who is told to wait hasn't heard what became of the try before.
      if (!['unanswered', 'busy'].includes(failureKind(failure))) throw failure;
    }
    if (!(await pauseAs(user, pause))) return undefined;
  }
}

/** The money is on its way: only the service can say that it won't arrive. */
async function follow(uuid: string, user: string | undefined): Promise<string | undefined> {
  while (await pauseAs(user, PAUSE_MS)) {
    const [, answer] = await toResult(FinancialApi.checkPayoutStatus(uuid));
    if (answer && answer.status !== 'SUBMITTED') return answer.status;
  }
  return undefined;
}

/** The payout that is on its way, whatever is on screen. There is one at a time. */
export const PayoutStore = createStore(
  class PayoutStore extends SimpleStore {
    static override readonly byReference = ['sent'];

    /** How much is on its way. */
    sent: MoneyLike | undefined;

    override factory() {
      this.sent = undefined;
    }

    get isBusy(): boolean {
      return this.sent !== undefined;
    }

    /**
     * Sends money to the bank. Gives whether it has arrived there, once somebody says so; nothing for a press too many, and
     * for somebody who has left. Raises what the service refuses.
     */
    async withdraw(amount: MoneyLike): Promise<boolean | undefined> {
      if (this.isBusy) return undefined;
      const own = { ...amount };
      this.sent = own;
      try {
        const user = userOf(session.token);
        const uuid = await start(amount, user);
        const status = uuid && (await follow(uuid, user));
        return status ? status === 'SUCCESS' : undefined;
      } finally {
        // Otherwise somebody else is signed in.
        if (this.sent === own) this.end();
      }
    }

    /** A refusal, too, may say that the money has gone another way. */
    private end() {
      this.sent = undefined;
      makeStale('payout-info');
      void WalletStore.getBalance();
      void WalletStore.history.getFirstPage();
    }
  },
);
