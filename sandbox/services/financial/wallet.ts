import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { lastCharge } from '../../money/ledger.ts';
import { currencyOf, money } from '../../money/money.ts';
import { checkPayouts } from '../../money/payouts.ts';
import { canRefund } from '../../money/refunds.ts';
import { balanceOf, historyOf, savingsOf } from '../../money/wallet.ts';
import { pageOf } from '../../paging.ts';
import { signedIn } from '../../signedIn.ts';

const PAGE_SIZE = 10;

export const wallet = new Hono<Env>()
  .get('/wallet/getWalletBalance', signedIn, (c) => {
    const { available, blocked } = balanceOf(c.var.account);
    const currency = currencyOf(c.var.account);
    return c.json({
      availableBalance: money(available, currency),
      blockedCreditBalance: money(blocked, currency),
      totalBalance: money(available + blocked, currency),
    });
  })

  .get('/wallet/getWalletHistory', signedIn, (c) => {
    const { type, subType, status, fromDate, toDate, direction } = c.req.query();
    checkPayouts(c.var.account);
    const rows = historyOf(c.var.account).filter(
      (row) =>
        (!type || row.type === type) &&
        (!subType || row.subType === subType) &&
        (!status || row.status === status) &&
        Date.parse(row.creationDate) >= Number(fromDate ?? 0) &&
        Date.parse(row.creationDate) <= Number(toDate ?? Number.POSITIVE_INFINITY),
    );
    if (direction === 'ASC') rows.reverse();
    return c.json(pageOf(c, rows, PAGE_SIZE));
  })

  .get('/wallet/getLastSharingPostPayment', signedIn, (c) => {
    const charge = lastCharge(c.var.account.id, Number(c.req.query('sharingPostId')));
    if (!charge) return c.json({});
    const { id, refund } = charge;
    const status = refund?.status ?? 'SETTLED';
    return c.json({ id, walletActivityId: id, status, canRefund: canRefund(charge) });
  })

  .get('/getSavings', signedIn, (c) => c.json(savingsOf(c.var.account)))

  /** The app disables the wallet of accounts that may not withdraw money. */
  .get('/hasUserFrozenFunds', signedIn, (c) => c.json(!c.var.account.risk.doPayout));
