import { address } from '@/lib/address';
import { type ErrorValue, isError } from '@/services/AppError';
import { networkClient, retentionClient } from '@/services/clients';
import type { PostDetails, SharingPostDetail } from '@/services/groups/Group';
import { isExperience } from '@/services/groups/isExperience';
import type { MembershipStatus } from '@/services/groups/MembershipStatus';
import type { PromoToken } from '@/services/groups/PromoToken';
import { type PaidPeriod, paidPeriod } from '@/services/groups/paidPeriod';
import { UserStore } from '@/stores/UserStore';

export type GroupId = number | string;

/** Whether a group is an experience, whose data lie elsewhere. */
export const isExperienceId = (id: GroupId): boolean => isExperience(Number(id), UserStore.configurations);

/** How often the price of a group is paid. */
export const periodOf = (group: Pick<PostDetails, 'id' | 'frequency'>): PaidPeriod =>
  paidPeriod(group, UserStore.configurations);

/** The user's next payment of a share, and how the user stands to the group. */
interface NextPayment {
  details: Pick<PostDetails, 'priceWithFee' | 'fee' | 'frequency'>;
  status: MembershipStatus | '';
  exJoiner?: boolean | undefined;
  isRenewable?: boolean | undefined;
  /** Tokens that the service keeps for this payment. */
  reservationId?: GroupId | null | undefined;
}

/** Which tokens lower a payment, as the service reckons. Most people have none to ask for. */
export async function fetchPromoTokens(payment: NextPayment): Promise<PromoToken[] | ErrorValue> {
  const { details, status, exJoiner, isRenewable, reservationId } = payment;
  const { priceWithFee, fee, frequency } = details;
  const price = { totalAmount: priceWithFee, fee, frequency: frequency.toUpperCase() };
  const isFirst = !exJoiner && ['visitor', 'pending', 'inside'].includes(status);
  const isRenewal = exJoiner || isRenewable || ['joiner', 'suspended', 'ended'].includes(status);

  let answer: Promise<Record<string, PromoToken> | ErrorValue>;
  if (reservationId) answer = retentionClient.get(address`/tokens/users/reserved/${reservationId}`);
  else if (status === 'owner' || !(isFirst || isRenewal)) return [];
  else answer = retentionClient.post(isFirst ? '/tokens/payment' : '/tokens/renew', price);
  const tokens = await answer;
  return isError(tokens) ? tokens : Object.values(tokens ?? {});
}

export function fetchGroup(id: GroupId): Promise<SharingPostDetail | ErrorValue> {
  return networkClient.get(isExperienceId(id) ? address`experiences/${id}` : address`sharingPost/${id}`);
}
