import { UserStore } from '@/stores/UserStore';

/** By which rules the wallets of the user's closed market are wound up. Each has its own texts. */
export function closedCluster(): 'A' | 'B' | 'J' {
  const cluster = UserStore.closedCountryInfo?.cluster;
  return cluster === 'A' || cluster === 'B' ? cluster : 'J';
}
