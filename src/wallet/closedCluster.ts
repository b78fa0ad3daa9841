import { UserStore } from '@/stores/UserStore';

/** Group of rules for paying out the wallets in the user's closed market. Each has its own texts. */
export function closedCluster(): 'A' | 'B' | 'J' {
  const cluster = UserStore.closedCountryInfo?.cluster;
  return cluster === 'A' || cluster === 'B' ? cluster : 'J';
}
