import { useLayoutEffect } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { Screen } from '@/ui/page/Screen';
import { SearchStore } from '../SearchStore';

/** Leads to the network's search with all that the address says. What was typed here goes along, once. */
export default function SearchInNetwork() {
  const { search } = useLocation();
  const navigate = useNavigate();

  // biome-ignore lint/correctness/useExhaustiveDependencies: it leads away once
  useLayoutEffect(
    () =>
      SearchStore.handOver(() => {
        const parameters = new URLSearchParams(search);
        const typed = SearchStore.query;
        if (typed.trim()) parameters.set('q', typed);
        void navigate({ pathname: '/v2/search', search: `${parameters}` }, { replace: true });
        SearchStore.reset();
      }),
    [],
  );
  return <Screen wide isWaiting />;
}
