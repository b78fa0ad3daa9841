import { useMemo } from 'react';
import { useLocation } from 'react-router';
import { linkSecrets } from './linkSecrets';

/**
 * Returns the query of the link that opened the page, including the secrets that the address doesn't show.
 */
export function useLinkQuery(): URLSearchParams {
  const { key, pathname, search } = useLocation();
  // Memoized, because the page still needs a secret after `linkSecrets` has been cleared. In e-mail addresses
  // and tokens, an unencoded "+" is a plus sign, not a blank.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newer link may show the same address
  return useMemo(
    () => new URLSearchParams(linkSecrets.query({ pathname, search }).replaceAll('+', '%2B')),
    [key, pathname, search],
  );
}
