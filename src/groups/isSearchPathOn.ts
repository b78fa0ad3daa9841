import { UserStore } from '@/stores/UserStore';

/** Whether group lists come from the search service. Any non-empty setting enables it. */
export const isSearchPathOn = (): boolean =>
  Boolean(UserStore.configurations?.['frontEnd.query.on.es.enabled']);
