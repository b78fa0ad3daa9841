import type { FormRules } from '@/kit/fields/validate';
import { emailRules, nameRules, passwordRules, surnameRules } from './accountRules';

/** The first form that a guest meets. Who logs in may have a password from before today's rules. */
export const LoginOrSignupFields = {
  name: nameRules(['Signup']),
  surname: surnameRules(['Signup']),
  email: emailRules(['Login', 'Signup']),
  password: passwordRules(['Signup']),
} satisfies FormRules;
