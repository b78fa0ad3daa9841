import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import type { RuleOptions } from '@/kit/fields/rules';

/** Options of a validation rule with a translated error message. */
export const ruleOptions = (key: TextKey, groups?: readonly string[]): RuleOptions => ({
  message: () => LanguageStore.get(key),
  groups,
});
