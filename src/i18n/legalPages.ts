import type { Language } from '@/lib/translation/languages';
import { settings } from '@/services/settings';

export type LegalPage = 'tos' | 'pp' | 'rp' | 'freeMonths';

/** Paths on the public site. Its Portuguese pages are under "us", the English ones under "uk". */
const PATHS: Record<Language, Record<LegalPage, string>> = {
  es: {
    tos: '/es/terms-of-use',
    pp: '/es/privacy-policy',
    rp: '/es/referral-program',
    freeMonths: '/es/terminos-y-condiciones-del-programa-gratis-por-3-meses/',
  },
  it: {
    tos: '/it/terms-of-use',
    pp: '/it/privacy-policy',
    rp: '/it/referral-program',
    freeMonths: '/it/termini-e-condizioni-del-programma-gratis-per-3-mesi',
  },
  pt: {
    tos: '/us/terms-of-use',
    pp: '/us/privacy-policy',
    rp: '/us/referral-program',
    freeMonths: '/us/terms-and-conditions-of-the-3-months-free-program/',
  },
  en: {
    tos: '/uk/terms-of-use',
    pp: '/uk/privacy-policy',
    rp: '/uk/referral-program',
    freeMonths: '/uk/terms-and-conditions-of-the-3-months-free-program/',
  },
};

export function legalPages(language: Language): Record<LegalPage, string> {
  const site = settings.PUBLIC_SITE.replace(/\/$/, '');
  const { tos, pp, rp, freeMonths } = PATHS[language];
  return { tos: site + tos, pp: site + pp, rp: site + rp, freeMonths: site + freeMonths };
}
