import type { Rule } from '@/kit/fields/rules';
import { isLegalAge } from '@/ui/fields/isLegalAge';
import { ruleOptions } from '@/ui/fields/rule';

/** In a module of its own, so that only screens with a date field load the date library. */
export const birthdayRules = (validationGroups: readonly string[]): Rule[] => [
  isLegalAge(ruleOptions('LoginOrSignup.CompleteSignup.isUnderAge', validationGroups)),
];
