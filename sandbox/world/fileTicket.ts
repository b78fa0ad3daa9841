import type { Account } from '../seeds/accounts.ts';
import type { Ticket } from '../seeds/support.ts';
import { state } from '../state.ts';

/** Creates a help-desk ticket, unless its idempotency id was used before. */
export function fileTicket(
  { id: accountId }: Account,
  { idempotencyId, subject, content }: Pick<Ticket, 'subject' | 'content'> & Partial<Ticket>,
): void {
  const isRepeated = state.tickets.some(
    (one) => idempotencyId && one.accountId === accountId && one.idempotencyId === idempotencyId,
  );
  if (!isRepeated) state.tickets.unshift({ accountId, idempotencyId, subject, content, at: Date.now() });
}
