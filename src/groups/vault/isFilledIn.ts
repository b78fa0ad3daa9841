import { LanguageStore } from '@/i18n/LanguageStore';
import { matches } from '@/kit/fields/rules';

/** The one rule of all credentials. */
export const isFilledIn = matches(/\S/, { message: () => String(LanguageStore.get('Form.vaultlet.empty')) });
