export interface Money {
  value: number;
  currency: string;
}

export interface Card {
  brand: string;
  last4: string;
  expMonth: number;
  expYear: number;
  owner: string;
  /** False while a group is paid with it. */
  detachable: boolean;
}

/** The payment of a share. Its state moves on while the app asks for it. */
export interface PayRequest {
  id: string;
  accountId: number;
  groupId: number;
  idempotencyId: string;
  status: 'SUBMITTED' | 'REQUIRES_ACTION' | 'SUCCESS' | 'ERROR' | 'FAILED';
  clientSecret: string | null;
  errorCode: string | null;
  createdAt: string;
}

/** A movement of money that has taken place. An idempotency id moves money once. */
export interface Movement {
  kind: 'charge' | 'refund' | 'payout' | 'order';
  email: string;
  groupId: number | null;
  amount: Money;
  idempotencyId: string;
  at: string;
}

/** What the payment side knows, by account. Amounts are whole cents. */
export const moneySeeds = () => ({
  payRequests: [] as PayRequest[],
  /** Oldest first. */
  ledger: [] as Movement[],
  wallets: {
    200101: { available: 4250, blocked: 1899 },
    200102: { available: 0, blocked: 0 },
    200105: { available: 1575, blocked: 0 },
    200106: { available: 6310, blocked: 0 },
  } as Record<number, { available: number; blocked: number }>,
  cards: {
    200102: {
      brand: 'visa',
      last4: '4242',
      expMonth: 11,
      expYear: 2031,
      owner: 'Marco Ferri',
      detachable: false,
    },
  } as Record<number, Card>,
  /** Data that the payment provider still asks for. */
  requirements: { 200107: ['birthday', 'address', 'document'] } as Record<number, string[]>,
  /** How the wallet of somebody in a closed market is wound up. */
  closedMarkets: { 200105: { cluster: 'B', canAskPayout: true } } as Record<
    number,
    { cluster: string; canAskPayout: boolean }
  >,
  currencies: { US: 'USD', GB: 'GBP', MX: 'MXN' } as Record<string, string>,
});
