import type { SWRConfiguration } from 'swr';
import { defaultConfig } from 'swr/_internal';
import { onServiceBack } from '@/services/onServiceBack';
import { retryOf } from '@/services/request';

/** How every data cache of the page works unless a hook says otherwise. */
export const cacheDefaults: SWRConfiguration = {
  revalidateOnMount: true,
  revalidateOnFocus: false,
  refreshWhenOffline: false,
  refreshWhenHidden: false,
  dedupingInterval: 8000,
  // Its own pauses grow so long that a page would stay poor for minutes after an outage.
  onErrorRetry(failure, key, config, revalidate, options) {
    if (retryOf(failure)) onServiceBack(failure, () => void revalidate(options));
    else defaultConfig.onErrorRetry(failure, key, config, revalidate, options);
  },
};
