import { UserStore } from '@/stores/UserStore';

/** Lists come from the search service when the operator has filled this in, whatever with. */
export const isSearchPathOn = (): boolean =>
  Boolean(UserStore.configurations?.['frontEnd.query.on.es.enabled']);
