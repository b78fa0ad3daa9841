import { useLayoutEffect } from 'react';
import { screenLanguage } from '@/lib/translation/languages';
import type { TranslationInstance } from '@/lib/translation/TranslationInstance';

const EVENT = 'change-locale';

/** Keeps all micro-frontends of the page in one language: that of the host, or what another of them has switched to. */
export function useSharedLanguage(i18n: TranslationInstance, hostLanguage: string | undefined): void {
  // Before the browser paints, so that nobody sees the texts change. The listener comes first: it hears the host too.
  useLayoutEffect(() => {
    const follow = (event: Event) => i18n.changeLanguage((event as CustomEvent<string>).detail);
    window.addEventListener(EVENT, follow);
    return () => window.removeEventListener(EVENT, follow);
  }, [i18n]);

  useLayoutEffect(() => {
    if (hostLanguage) window.dispatchEvent(new CustomEvent(EVENT, { detail: screenLanguage(hostLanguage) }));
  }, [hostLanguage]);
}
