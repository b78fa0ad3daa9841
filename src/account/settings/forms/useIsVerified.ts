import useSWR from 'swr';
import { fetchFinancial } from '@/services/fetchers';
import type { FinancialStatus } from '@/stores/money/PayoutAccountStore';

/**
 * Whether the payment provider has verified the user's identity and address, which can't be changed then.
 * False until loaded: the service refuses forbidden changes itself.
 */
export function useIsVerified(): boolean {
  const { data } = useSWR<FinancialStatus>('/financialStatus', fetchFinancial);
  return data?.status === 'verified' && data.isAddressUpdated;
}
