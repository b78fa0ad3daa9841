import { useMemo } from 'react';
import { useLocation } from 'react-router';
import { linkSecrets } from './linkSecrets';

/** What the link said that led to the screen, with the secrets that its address doesn't show. */
export function useLinkQuery(): URLSearchParams {
  const { key, pathname, search } = useLocation();
  // A screen that has used up a secret still knows which one it was.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newer link may show the same address
  return useMemo(() => new URLSearchParams(linkSecrets.query({ pathname, search })), [key, pathname, search]);
}
