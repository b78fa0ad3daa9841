import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../env.ts';
import { tellHelpDesk } from '../outbox.ts';
import { refuse } from '../refuse.ts';
import { signedIn } from '../signedIn.ts';

interface Ticket {
  subject: string;
  description: string;
  group_id: number;
}

/** Takes tickets from whoever is signed in. The answer goes to the account's address, whatever the ticket says. */
export const helpDeskRelay = new Hono<Env>().post('/api/v2/tickets', signedIn, (c) => {
  const { subject, description, group_id } = fieldsOf<Ticket>(c.var.body);
  if (!subject || !description?.trim() || !group_id) refuse(400, 'VALIDATION_FAILED');
  tellHelpDesk(c.var.account, subject, description);
  return done(c);
});
