import { randomUUID } from 'node:crypto';
import { recordTransaction } from '../money/ledger.ts';
import type { Order } from '../seeds/money.ts';
import type { FeatureTag } from '../seeds/store.ts';

export const grantFeature = (accountId: number, tag: FeatureTag): Order =>
  recordTransaction<Order>({
    kind: 'order',
    subType: tag,
    period: 'MONTHLY',
    accountId,
    groupId: null,
    amount: 299,
    currency: 'EUR',
    idempotencyId: randomUUID(),
    last4: '4242',
  });
