import { useLayoutEffect } from 'react';
import { screenLanguage } from '@/lib/translation/languages';
import type { MicroFrontendTexts } from './MicroFrontendTexts';

const EVENT = 'change-locale';

/** Keeps all micro-frontends of the page in one language: that of the host, or what another of them has switched to. */
export function useSharedLanguage(texts: MicroFrontendTexts, hostLanguage: string | undefined): void {
  // Before the browser paints, so that nobody sees the texts change. The listener comes first: it hears the host too.
  useLayoutEffect(() => {
    // Without the new texts the old ones stay.
    const follow = (event: Event) => texts.show((event as CustomEvent<string>).detail).catch(console.warn);
    window.addEventListener(EVENT, follow);
    return () => window.removeEventListener(EVENT, follow);
  }, [texts]);

  useLayoutEffect(() => {
    if (hostLanguage) window.dispatchEvent(new CustomEvent(EVENT, { detail: screenLanguage(hostLanguage) }));
  }, [hostLanguage]);
}
