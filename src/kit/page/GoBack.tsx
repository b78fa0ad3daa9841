import { useEffect, useEffectEvent } from 'react';
import { useGoBack } from './useGoBack';

/** In place of a page that has nothing for the user: leads to the one before, or else to the place above it, or home. */
export function GoBack({ above }: { above?: string }) {
  const leave = useEffectEvent(useGoBack(above));
  useEffect(() => leave(), []);
  return null;
}
