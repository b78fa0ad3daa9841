import { useLayoutEffect } from 'react';
import { screenLanguage } from '@/lib/translation/languages';
import type { MicroFrontendTexts } from './MicroFrontendTexts';

const EVENT = 'change-locale';

/**
 * Keeps all micro-frontends of the page in one language. Either the host or another micro-frontend may change
 * it.
 */
export function useSharedLanguage(texts: MicroFrontendTexts, hostLanguage: string | undefined): void {
  // A layout effect, so that the texts don't visibly change. Comes first, as the effect below dispatches an
  // event that this listener has to receive.
  useLayoutEffect(() => {
    // If the new texts fail to load, the current ones stay.
    const updateTexts = (event: Event) =>
      texts.show((event as CustomEvent<string>).detail).catch(console.warn);
    window.addEventListener(EVENT, updateTexts);
    return () => window.removeEventListener(EVENT, updateTexts);
  }, [texts]);

  useLayoutEffect(() => {
    if (hostLanguage) window.dispatchEvent(new CustomEvent(EVENT, { detail: screenLanguage(hostLanguage) }));
  }, [hostLanguage]);
}
