import type { HonoRequest } from 'hono';
import type { Account } from '../seeds/accounts.ts';

/** What the caller's browser asks for first, such as "en". */
export const browserLanguage = (request: HonoRequest): string | undefined =>
  /^[a-z]{2}/.exec(request.header('Accept-Language')?.toLowerCase() ?? '')?.[0];

/** What somebody reads. Who has never chosen a language gets that of the browser, as in the app; Catalans read Spanish. */
export function languageOf(reader: Pick<Account, 'lang' | 'browserLanguage'>): string {
  const language = reader.lang ?? reader.browserLanguage ?? 'en';
  return language === 'ca' ? 'es' : language;
}
