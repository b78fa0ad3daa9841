import type { Rule } from '@/kit/fields/rules';
import { isLegalAge } from '@/ui/fields/isLegalAge';
import { rule } from '@/ui/fields/rule';

/** Apart from the other rules: dates come with the screens that ask for one. */
export const birthdayRules = (groups: readonly string[]): Rule[] => [
  isLegalAge(rule('LoginOrSignup.CompleteSignup.isUnderAge', groups)),
];
