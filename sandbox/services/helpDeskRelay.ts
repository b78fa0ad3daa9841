import { Hono } from 'hono';
import { acceptedRequests } from '../contract/helpDeskRelay.ts';
import { requestChecks } from '../contract/requestChecks.ts';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { refuse } from '../refuse.ts';
import { signedIn } from '../signedIn.ts';
import { fileTicket } from '../world/fileTicket.ts';

interface Ticket {
  subject: string;
  description: string;
  group_id: number;
}

/**
 * Files help-desk tickets for the signed-in user. Replies go to the account's email address, whatever address
 * the ticket contains.
 */
export const helpDeskRelay = new Hono<Env>()
  .route('/', requestChecks(acceptedRequests))
  .post('/api/v2/tickets', signedIn, (c) => {
    const { subject, description, group_id } = fieldsOf<Ticket>(c.var.body);
    if (!subject || !description?.trim() || !group_id) refuse(400, 'VALIDATION_FAILED');
    fileTicket(c.var.account, { subject, content: description });
    return emptyResponse(c);
  });
