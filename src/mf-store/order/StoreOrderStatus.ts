import { address } from '@/lib/address';
import type { MoneyLike } from '@/lib/Money';

export type Status = 'IN_PROCESS' | 'SUCCESS' | 'FAILED' | 'INVALID';

export interface StoreOrderStatus {
  status: Status;
  /** The feature. */
  name?: string;
  price?: MoneyLike;
  expiredAt?: string | null;
  /** The payment provider's reasons for a refusal. */
  errorsCode?: string[] | null;
  errorMessage?: string | null;
}

/** The time between two questions about an order. */
export const PAUSE_MS = 2000;

export const statusPath = (uuid: string): string => address`/store/checkOrderStatus?uuid=${uuid}`;

/** Where the user sees how it stands. */
export const orderStatusRoute = (uuid: string): string => address`/store/${uuid}/status`;

const ends: readonly string[] = ['SUCCESS', 'FAILED', 'INVALID'] satisfies Status[];

/** A status that this version of the app doesn't know is none that ends an order. */
export const hasEnded = (order: StoreOrderStatus | null | undefined): order is StoreOrderStatus =>
  ends.includes(order?.status ?? '');
