import useSWR from 'swr';
import { fetchFinancial } from '@/services/fetchers';
import type { FinancialStatus } from '@/stores/money/PayoutAccountStore';

/**
 * Whether the payment provider has verified who the user is and where they live: that can't be changed here any more.
 * Undefined while nobody knows.
 */
export function useIsVerified(): boolean | undefined {
  const { data } = useSWR<FinancialStatus>('/financialStatus', fetchFinancial);
  return data && data.status === 'verified' && data.isAddressUpdated;
}
