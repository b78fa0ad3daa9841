import type { ConfigType } from 'dayjs';
import type { Rule, RuleOptions } from '@/kit/fields/rules';
import { MomentStore } from '@/kit/MomentStore';
import { LEGAL_AGE } from './birthday';

export const isLegalAge = (options: RuleOptions): Rule => ({
  ...options,
  name: 'isLegalAge',
  passes(value) {
    const birthday = MomentStore.e(value as ConfigType);
    return birthday.isValid() && !birthday.isAfter(MomentStore.e().subtract(LEGAL_AGE, 'years'));
  },
});
