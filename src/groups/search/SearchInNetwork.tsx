import { useLayoutEffect } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { SearchStore } from '../SearchStore';

/** Leads to the network's search with all that the address says. What was typed here goes along, once. */
export default function SearchInNetwork() {
  const { search } = useLocation();
  const navigate = useNavigate();

  // Not before it is on screen: somebody may still be typing.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it leads away once
  useLayoutEffect(() => {
    const parameters = new URLSearchParams(search);
    const typed = SearchStore.query;
    if (typed.trim()) parameters.set('q', typed);
    void navigate({ pathname: '/v2/search', search: `${parameters}` }, { replace: true });
    SearchStore.reset();
  }, []);
  return null;
}
