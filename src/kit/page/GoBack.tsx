import { useEffect, useEffectEvent } from 'react';
import { useGoBack } from './useGoBack';

/**
 * For a page that has nothing to show: goes back to the previous page. If there is none, redirects to `above`
 * or the home page.
 */
export function GoBack({ above }: { above?: string }) {
  const leave = useEffectEvent(useGoBack(above));
  useEffect(() => leave(), []);
  return null;
}
