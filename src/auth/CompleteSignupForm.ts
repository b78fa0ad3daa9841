import { LanguageStore } from '@/i18n/LanguageStore';
import { isTrue } from '@/kit/fields/rules';
import type { FormRules } from '@/kit/fields/validate';
import { cityRules, countryRules, emailRules, nameRules, stateRules, surnameRules } from './accountRules';
import { birthdayRules } from './birthdayRules';

/**
 * Rules of the second sign-up step. The group "Social" also checks the names and e-mail address from the
 * provider, since social sign-ups skip the first step.
 */
export const CompleteSignupForm = {
  name: nameRules(['Social']),
  surname: surnameRules(['Social']),
  email: emailRules(['Social']),
  birthday: birthdayRules(['Normal', 'Social']),
  country: countryRules(['Normal', 'Social']),
  state: stateRules(['State']),
  city: cityRules(['City']),
  isAcceptTos: [
    isTrue({
      message: () => LanguageStore.get('LoginOrSignup.Errors.required'),
      groups: ['Normal', 'Social'],
    }),
  ],
} satisfies FormRules;
