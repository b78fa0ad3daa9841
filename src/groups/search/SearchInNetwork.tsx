import { useLayoutEffect } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { Screen } from '@/ui/page/Screen';
import { SearchStore } from '../SearchStore';

/** Redirects to the search of the network micro-frontend, with all query parameters and the typed text. */
export default function SearchInNetwork() {
  const { search } = useLocation();
  const navigate = useNavigate();

  // biome-ignore lint/correctness/useExhaustiveDependencies: redirects only once
  useLayoutEffect(
    () =>
      SearchStore.delegateSearch(() => {
        const parameters = new URLSearchParams(search);
        const query = SearchStore.query;
        if (query.trim()) parameters.set('q', query);
        void navigate({ pathname: '/v2/search', search: `${parameters}` }, { replace: true });
        SearchStore.reset();
      }),
    [],
  );
  return <Screen wide isLoading />;
}
