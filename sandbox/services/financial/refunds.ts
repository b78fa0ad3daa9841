import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { askRefund, cancelRefund } from '../../money/refunds.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';

interface RefundRequest {
  message: string;
  walletActivityId: number;
}

export const refunds = new Hono<Env>()
  .post('/askRefund', signedIn, (c) => {
    const { message, walletActivityId } = fieldsOf<RefundRequest>(c.var.body);
    if (!message?.trim() || message.length > 191) refuse(400, 'INVALID_MESSAGE');
    askRefund(c.var.account, walletActivityId, message);
    return emptyResponse(c);
  })

  .post('/cancelRefund', signedIn, (c) => {
    cancelRefund(c.var.account, fieldsOf<RefundRequest>(c.var.body).walletActivityId);
    return emptyResponse(c);
  });
