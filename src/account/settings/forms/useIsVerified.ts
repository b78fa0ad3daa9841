import useSWR from 'swr';
import { fetchFinancial } from '@/services/fetchers';
import type { FinancialStatus } from '@/stores/money/PayoutAccountStore';

/**
 * Whether the payment provider has verified the user's identity and address. Verified data can't be changed.
 * False until loaded, as the service refuses forbidden changes anyway.
 */
export function useIsVerified(): boolean {
  const { data } = useSWR<FinancialStatus>('/financialStatus', fetchFinancial);
  return data?.status === 'verified' && data.isAddressUpdated;
}
