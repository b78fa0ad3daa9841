import { LanguageStore } from '@/i18n/LanguageStore';
import { runtimeKey } from '@/i18n/Texts';

/** Names the message for a refusal: the service's own code where there are words for it, else the general one. */
export function errorKey(dialog: string, code: string | undefined, general: string): string {
  const isWorded = code && LanguageStore.get(runtimeKey(`Error.${dialog}.${code}`));
  return `${dialog}.${isWorded ? code : general}`;
}
