import useSWR, { type SWRConfiguration, type SWRResponse } from 'swr';
import { fetchFinancial } from '@/services/fetchers';
import type { SavedCard, StripeInfo, WalletBalance } from '@/services/records';

const defaults = { fetcher: fetchFinancial, suspense: true, revalidateOnMount: true };

/** The user's payment card. The response is empty if there is none. */
export const useCard = (): SWRResponse<SavedCard | null> => useSWR<SavedCard | null>('/findCard', defaults);

export const useWalletBalance = (settings?: SWRConfiguration<WalletBalance>): SWRResponse<WalletBalance> =>
  useSWR<WalletBalance>('/wallet/getWalletBalance', { ...defaults, ...settings });

/** Offered to features. */
export const useStripeInfo = (): SWRResponse<StripeInfo> => useSWR<StripeInfo>('/getStripeInfo', defaults);
