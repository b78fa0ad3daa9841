import type { Account } from '../seeds/accounts.ts';
import type { Ticket } from '../seeds/support.ts';
import { state } from '../state.ts';

/** Creates a help-desk ticket. */
export function fileTicket({ id: accountId }: Account, ticket: Pick<Ticket, 'subject' | 'content'>): void {
  state.tickets.unshift({ accountId, ...ticket, at: Date.now() });
}
