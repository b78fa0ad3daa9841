import { useEffect, useState } from 'react';
import { Navigate, useLocation } from 'react-router';
import { SearchStore } from '../SearchStore';

/** Leads to the network's search with all that the address says. What was typed here goes along, once. */
export default function SearchInNetwork() {
  const { search } = useLocation();
  const [parameters] = useState(() => {
    const given = new URLSearchParams(search);
    const typed = SearchStore.query.trim();
    if (typed) given.set('q', typed);
    return given;
  });
  useEffect(() => SearchStore.reset(), []);
  return <Navigate to={{ pathname: '/v2/search', search: `${parameters}` }} replace />;
}
