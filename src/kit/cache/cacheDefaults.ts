import type { SWRConfiguration } from 'swr';

/** How every data cache of the page works unless a hook says otherwise. */
export const cacheDefaults: SWRConfiguration = {
  revalidateOnMount: true,
  revalidateOnFocus: false,
  refreshWhenOffline: false,
  refreshWhenHidden: false,
  dedupingInterval: 8000,
};
