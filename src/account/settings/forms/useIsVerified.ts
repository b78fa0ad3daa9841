import useSWR from 'swr';
import { fetchFinancial } from '@/services/fetchers';
import type { FinancialStatus } from '@/stores/money/PayoutAccountStore';

/**
 * Whether the payment provider has verified who the user is and where they live: that can't be changed here any more.
 * While nobody knows it can be: the service refuses what it must.
 */
export function useIsVerified(): boolean {
  const { data } = useSWR<FinancialStatus>('/financialStatus', fetchFinancial);
  return data?.status === 'verified' && data.isAddressUpdated;
}
