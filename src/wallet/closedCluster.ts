import { UserStore } from '@/stores/UserStore';

/** Group of rules for paying out the wallets in the user's closed market. Each has its own texts. */
export function closedCluster(): 'A' | 'B' | 'J' | 'unknown' {
  const cluster = UserStore.closedCountryInfo?.cluster;
  if (!cluster) return 'unknown';
  return cluster === 'A' || cluster === 'B' ? cluster : 'J';
}
