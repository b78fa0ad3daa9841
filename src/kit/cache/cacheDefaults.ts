import type { SWRConfiguration } from 'swr';
import { defaultConfig } from 'swr/_internal';
import { onServiceBack } from '@/services/onServiceBack';
import { retryOf } from '@/services/request';

export const cacheDefaults: SWRConfiguration = {
  revalidateOnMount: true,
  revalidateOnFocus: false,
  refreshWhenOffline: false,
  refreshWhenHidden: false,
  dedupingInterval: 8000,
  // With SWR's own back-off, data would still be missing minutes after an outage.
  onErrorRetry(failure, key, config, revalidate, options) {
    if (retryOf(failure)) onServiceBack(failure, () => void revalidate(options));
    else defaultConfig.onErrorRetry(failure, key, config, revalidate, options);
  },
};
