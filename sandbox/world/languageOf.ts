import type { HonoRequest } from 'hono';
import type { Account } from '../seeds/accounts.ts';

/** The browser's preferred language, such as "en". */
export const browserLanguage = (request: HonoRequest): string | undefined =>
  /^[a-z]{2}/.exec(request.header('Accept-Language')?.toLowerCase() ?? '')?.[0];

/** Falls back to the browser's language, like the app. Returns Spanish for Catalan, which has no texts. */
export function languageOf(reader: Pick<Account, 'lang' | 'browserLanguage'>): string {
  const language = reader.lang ?? reader.browserLanguage ?? 'en';
  return language === 'ca' ? 'es' : language;
}
