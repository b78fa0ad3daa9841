import type { MoneyLike } from '@/lib/Money';
import { urlPath } from '@/lib/urls';

export type Status = 'IN_PROCESS' | 'SUCCESS' | 'FAILED' | 'INVALID';

export interface StoreOrderStatus {
  status: Status;
  /** Tag of the feature. */
  name?: string;
  price?: MoneyLike;
  expiredAt?: string | null;
  /** Error codes of the payment provider. */
  errorsCode?: string[] | null;
  errorMessage?: string | null;
}

export const POLL_INTERVAL_MS = 2000;

export const statusPath = (uuid: string): string => urlPath`/store/checkOrderStatus?uuid=${uuid}`;

export const orderStatusRoute = (uuid: string): string => urlPath`/store/${uuid}/status`;

const finalStatuses: readonly string[] = ['SUCCESS', 'FAILED', 'INVALID'] satisfies Status[];

/** Returns false for statuses that this version of the app doesn't know. */
export const hasEnded = (order: StoreOrderStatus | null | undefined): order is StoreOrderStatus =>
  finalStatuses.includes(order?.status ?? '');
