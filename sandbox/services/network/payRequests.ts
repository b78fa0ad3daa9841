import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { advancePayments, confirmPayment, payShare } from '../../money/sharePayment.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { PayRequest } from '../../seeds/money.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';

const findPayRequest = (account: Account, id: unknown): PayRequest =>
  state.payRequests.find((one) => one.accountId === account.id && one.id === id) ??
  refuse(404, 'PAY_REQUEST_NOT_FOUND');

const payRequestResponse = ({ status, clientSecret, errorCode }: PayRequest) => ({
  status,
  clientSecret,
  errorCode,
});

export const payRequests = new Hono<Env>()
  .post('/requests/paySharingRequest', signedInWithBareToken, (c) => {
    const { sharingPostId, idempotencyId } = fieldsOf<{ sharingPostId: number; idempotencyId: string }>(
      c.var.body,
    );
    if (!idempotencyId) refuse(400, 'MISSING_DATA');
    return c.text(payShare(c.var.account, findGroup(sharingPostId), idempotencyId).id);
  })

  .get('/requests/checkPaySharingRequests/:id', signedInWithBareToken, (c) => {
    const request = findPayRequest(c.var.account, c.req.param('id'));
    advancePayments(request);
    return c.json(payRequestResponse(request));
  })

  .post('/requests/confirmPayment', signedInWithBareToken, (c) => {
    confirmPayment(findPayRequest(c.var.account, c.var.body));
    return emptyResponse(c);
  })

  .get('/requests/getLastPaySharingRequests', signedInWithBareToken, (c) => {
    const share = { accountId: c.var.account.id, groupId: Number(c.req.query('sharingPostId')) };
    advancePayments(share);
    const lastRequest = state.payRequests.findLast(
      (one) => one.accountId === share.accountId && one.groupId === share.groupId,
    );
    return c.json(payRequestResponse(lastRequest ?? refuse(404, 'PAY_REQUEST_NOT_FOUND')));
  });
