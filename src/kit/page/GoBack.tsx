import { useEffect, useEffectEvent } from 'react';
import { useGoBack } from './useGoBack';

/** In place of a page that has nothing for the user: leads to the one before, or home. */
export function GoBack() {
  const leave = useEffectEvent(useGoBack());
  useEffect(() => leave(), []);
  return null;
}
