import { settings } from '@/services/settings';

const pages: Record<string, string | undefined> = {
  IT: 'it/mv-faq/',
  US: 'us/faq-mv/',
  ES: 'es/faq-mv/',
  GB: 'uk/faq-mv/',
};

/** The questions and answers of our public site, for a market. Others read the English ones. */
export const faqPage = (marketCountry = 'GB'): string =>
  `${settings.PUBLIC_SITE.replace(/\/$/, '')}/${pages[marketCountry] ?? pages.GB}`;
